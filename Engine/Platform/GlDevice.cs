using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>All that is drawn through OpenGL 3.3. Belongs to the main thread.</summary>
internal sealed unsafe class GlDevice
{
    const int MostQuads = 16384;

    readonly GL gl;
    readonly Func<Vector2> windowSize;
    readonly List<object?> resources = [null];
    readonly Stack<int> freeHandles = [];
    readonly Dictionary<(ShaderSource, int, ShaderVariant), GlProgram> programs = [];
    readonly uint viewBlock, copies, quadArray, quadVertices;
    readonly GlTexture white;
    RectInt viewport;
    GlTarget? target;

    public GlDevice(GL gl, Func<Vector2> windowSize)
    {
        this.gl = gl;
        this.windowSize = windowSize;
        Name = gl.GetStringS(StringName.Renderer);
        MemoryMb = ReadMemory();
        viewBlock = gl.GenBuffer();
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, 0, viewBlock);
        copies = gl.GenBuffer();
        quadVertices = gl.GenBuffer();
        quadArray = CreateQuadArray();
        white = CreateWhite();
        gl.Enable(EnableCap.DepthTest);
        gl.Enable(EnableCap.ScissorTest);
        gl.PolygonOffset(2, 2);
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
    }

    public string Name { get; }
    public int MemoryMb { get; }

    public int CreateMesh(Mesh mesh)
    {
        var made = new GlMesh { Array = gl.GenVertexArray(), Vertices = gl.GenBuffer(), Indices = gl.GenBuffer() };
        gl.BindVertexArray(made.Array);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, made.Indices);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, copies);
        uint stride = (uint)sizeof(DrawInstance);
        for (uint i = 0; i < 4; i++)
            SetArray(5 + i, 4, VertexAttribPointerType.Float, false, stride, (int)i * sizeof(Vector4));
        SetArray(9, 1, VertexAttribPointerType.Float, false, stride, 4 * sizeof(Vector4));
        for (uint i = 5; i <= 9; i++)
            gl.VertexAttribDivisor(i, 1);
        Fill(made, mesh);
        return Keep(made);
    }

    public void UpdateMesh(int handle, Mesh mesh) => Fill((GlMesh)resources[handle]!, mesh);

    public int CreateTexture(Texture2D texture)
    {
        var made = new GlTexture { Texture = gl.GenTexture(), Width = texture.Width, Height = texture.Height };
        gl.BindTexture(TextureTarget.Texture2D, made.Texture);
        int levels = texture.HasSmallCopy ? TextureCopies.Levels : 1;
        for (int level = 0; level < levels; level++)
            gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)Math.Max(made.Width >> level, 1), (uint)Math.Max(made.Height >> level, 1),
                0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        SetFilter(levels > 1 ? TextureMinFilter.LinearMipmapNearest : TextureMinFilter.Linear, texture.Repeats ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, levels - 1);
        Upload(texture, new(0, 0, texture.Width, texture.Height));
        return Keep(made);
    }

    public void UpdateTexture(int handle, Texture2D texture, RectInt area)
    {
        gl.BindTexture(TextureTarget.Texture2D, ((GlTexture)resources[handle]!).Texture);
        Upload(texture, area);
    }

    public int CreateTarget(int width, int height, bool depth, int samples)
    {
        var made = new GlTarget { Texture = CreateTargetTexture(width, height, InternalFormat.Rgba8, PixelFormat.Rgba), Width = width, Height = height, Buffer = gl.GenFramebuffer() };
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, made.Buffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, made.Texture, 0);
        if (samples > 1)
        {
            made.Smooth = gl.GenFramebuffer();
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, made.Smooth);
            made.SmoothColor = Attach(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0, width, height, samples);
            made.SmoothDepth = Attach(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment, width, height, samples);
        }
        else if (depth)
            made.Depth = Attach(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment, width, height, 0);
        Rebind();
        return Keep(made);
    }

    public int CreateDepthMap(int width, int height)
    {
        var made = new GlTarget { Texture = CreateTargetTexture(width, height, InternalFormat.DepthComponent24, PixelFormat.DepthComponent), Width = width, Height = height, Buffer = gl.GenFramebuffer() };
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, made.Buffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, made.Texture, 0);
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
        Rebind();
        return Keep(made);
    }

    public void Free(int handle)
    {
        switch (resources[handle])
        {
            case GlMesh mesh:
                gl.DeleteVertexArray(mesh.Array);
                gl.DeleteBuffer(mesh.Vertices);
                gl.DeleteBuffer(mesh.Indices);
                break;
            case GlTexture texture:
                gl.DeleteTexture(texture.Texture);
                if (texture is GlTarget target)
                    FreeBuffers(target);
                break;
        }
        resources[handle] = null;
        freeHandles.Push(handle);
    }

    public void SetView(DrawView view)
    {
        target = view.Target == 0 ? null : (GlTarget)resources[view.Target]!;
        viewport = view.Viewport;
        Rebind();
        gl.Viewport(viewport.X, viewport.Y, (uint)viewport.Width, (uint)viewport.Height);
        view.Constants.LightCount.Y = view.DepthMap == 0 ? 0 : 1;
        gl.BindBuffer(BufferTargetARB.UniformBuffer, viewBlock);
        gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)sizeof(ViewConstants), in view.Constants, BufferUsageARB.StreamDraw);
        if (view.ShadowMap != 0)
            BindMap(GlProgram.ShadowMapUnit, view.ShadowMap, TextureCompareMode.CompareRefToTexture);
        if (view.DepthMap != 0)
            BindMap(GlProgram.DepthMapUnit, view.DepthMap, TextureCompareMode.None);
    }

    public void Clear(Color? color, bool depth)
    {
        SetScissor(viewport);
        gl.ColorMask(true, true, true, true);
        gl.DepthMask(true);
        if (color is { } c)
            gl.ClearColor(c.R, c.G, c.B, c.A);
        gl.Clear((color != null ? ClearBufferMask.ColorBufferBit : 0) | (depth ? ClearBufferMask.DepthBufferBit : 0));
        if (target != null)
            target.IsStale = true;
    }

    public void Draw(in DrawBatch batch)
    {
        ShaderSource source = batch.Material.Shader.Source;
        ShaderVariant variant = batch.Variant | (batch.Mesh == null ? ShaderVariant.Quads : 0) | (batch.IsFar && source.UsesNormals ? ShaderVariant.Far : 0);
        if (!programs.TryGetValue((source, batch.Pass, variant), out GlProgram? program))
            programs[(source, batch.Pass, variant)] = program = new(gl, source, batch.Pass, variant);
        program.Use(batch.Material);
        BindTextures(batch, source);
        SetPass(source.Passes[batch.Pass]);
        SetScissor(batch.Scissor is { } edges ? Overlap(edges, viewport) : viewport);
        if (target != null)
            target.IsStale = true;
        if (batch.Mesh == null)
            DrawQuads(batch.Quads, batch.Material);
        else
            DrawMesh(batch);
    }

    public void Copy(int source, int destination)
    {
        (uint from, int width, int height) = Read(source);
        Vector2 size = windowSize();
        var into = destination == 0 ? null : (GlTarget)resources[destination]!;
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, into?.Buffer ?? 0);
        gl.Disable(EnableCap.ScissorTest);
        gl.BlitFramebuffer(0, 0, width, height, 0, 0, into?.Width ?? (int)size.X, into?.Height ?? (int)size.Y, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
        gl.Enable(EnableCap.ScissorTest);
        Rebind();
    }

    public void CopyDepth(int map)
    {
        var into = (GlTarget)resources[map]!;
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, BufferOf(target));
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, into.Buffer);
        gl.Disable(EnableCap.ScissorTest);
        gl.BlitFramebuffer(viewport.X, viewport.Y, viewport.X + viewport.Width, viewport.Y + viewport.Height, 0, 0, into.Width, into.Height, ClearBufferMask.DepthBufferBit, BlitFramebufferFilter.Nearest);
        gl.Enable(EnableCap.ScissorTest);
        Rebind();
    }

    public void ReadPixels(int source, Span<Color32> into)
    {
        (uint from, int width, int height) = Read(source);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, into);
        TextureCopies.TurnOver(into, width, height);
        Rebind();
    }

    public void Dispose()
    {
        for (int i = 1; i < resources.Count; i++)
            if (resources[i] != null)
                Free(i);
        foreach (GlProgram program in programs.Values)
            program.Dispose();
        gl.Dispose();
    }

    int Keep(object made)
    {
        if (freeHandles.TryPop(out int handle))
            resources[handle] = made;
        else
        {
            handle = resources.Count;
            resources.Add(made);
        }
        return handle;
    }

    // Meshes

    void Fill(GlMesh made, Mesh mesh)
    {
        int count = mesh.VertexCount;
        foreach (int index in mesh.Triangles)
            if ((uint)index >= (uint)count)
            {
                EngineLog.Write(LogKind.Error, $"A triangle uses vertex {index}, but there are only {count}.", mesh);
                made.IndexCount = made.CoarseIndexCount = made.FineStart = 0;
                return;
            }
        made.CoarseIndexCount = mesh.CoarseIndexCount;
        made.FineStart = mesh.FineStart;
        Fill(made, mesh.Triangles, count, mesh.Vertices, mesh.Colors, mesh.UV(0), mesh.UV(1), mesh.Normals);
    }

    void FillFlat(GlMesh made, Mesh mesh)
    {
        var flat = new FlatMesh(mesh);
        int count = mesh.VertexCount;
        Fill(made, flat.Triangles, flat.Origins.Count, flat.Spread(mesh.Vertices), Spread(mesh.Colors), Spread(mesh.UV(0)), Spread(mesh.UV(1)), flat.Normals.ToArray());

        T[] Spread<T>(ReadOnlySpan<T> values) => values.Length < count ? [] : flat.Spread(values);
    }

    void Fill(GlMesh made, ReadOnlySpan<int> triangles, int count, ReadOnlySpan<Vector3> places, ReadOnlySpan<Color32> colors,
        ReadOnlySpan<Vector2> firstUV, ReadOnlySpan<Vector2> secondUV, ReadOnlySpan<Vector3> normals)
    {
        made.IndexCount = triangles.Length;
        made.HasColors = colors.Length >= count;
        made.HasUV = firstUV.Length >= count;
        made.HasUV2 = secondUV.Length >= count;
        made.HasNormals = normals.Length >= count;
        gl.BindVertexArray(made.Array);
        gl.BufferData(BufferTargetARB.ElementArrayBuffer, triangles, BufferUsageARB.DynamicDraw);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, made.Vertices);
        int size = sizeof(Vector3) + (made.HasColors ? sizeof(Color32) : 0) + (made.HasUV ? sizeof(Vector2) : 0) + (made.HasUV2 ? sizeof(Vector2) : 0) + (made.HasNormals ? sizeof(Vector3) : 0);
        gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)(size * count), null, BufferUsageARB.DynamicDraw);
        int place = 0;
        FillPart(0, 3, VertexAttribPointerType.Float, true, places, count, ref place);
        FillPart(1, 4, VertexAttribPointerType.UnsignedByte, made.HasColors, colors, count, ref place);
        FillPart(2, 2, VertexAttribPointerType.Float, made.HasUV, firstUV, count, ref place);
        FillPart(3, 2, VertexAttribPointerType.Float, made.HasUV2, secondUV, count, ref place);
        FillPart(4, 3, VertexAttribPointerType.Float, made.HasNormals, normals, count, ref place);
    }

    /// <summary>Each kind of value lies behind the one before in the same buffer.</summary>
    void FillPart<T>(uint index, int size, VertexAttribPointerType type, bool exists, ReadOnlySpan<T> values, int count, ref int place) where T : unmanaged
    {
        if (!exists)
        {
            gl.DisableVertexAttribArray(index);
            return;
        }
        gl.BufferSubData(BufferTargetARB.ArrayBuffer, place, values[..count]);
        SetArray(index, size, type, type == VertexAttribPointerType.UnsignedByte, (uint)sizeof(T), place);
        place += count * sizeof(T);
    }

    void SetArray(uint index, int size, VertexAttribPointerType type, bool normalized, uint stride, int place)
    {
        gl.EnableVertexAttribArray(index);
        gl.VertexAttribPointer(index, size, type, normalized, stride, (void*)place);
    }

    void DrawMesh(in DrawBatch batch)
    {
        var mesh = (GlMesh)resources[batch.Mesh!.Handle]!;
        if (!mesh.HasNormals && mesh.IndexCount > 0 && batch.Material.Shader.Source.UsesNormals)
            FillFlat(mesh, batch.Mesh);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, copies);
        gl.BufferData(BufferTargetARB.ArrayBuffer, batch.Instances, BufferUsageARB.StreamDraw);
        gl.BindVertexArray(mesh.Array);
        if (!mesh.HasColors)
            gl.VertexAttrib4(1, 1, 1, 1, 1);
        if (!mesh.HasUV)
            gl.VertexAttrib2(2, 0, 0);
        if (!mesh.HasUV2)
            gl.VertexAttrib2(3, 0, 0);
        if (!mesh.HasNormals)
            gl.VertexAttrib3(4, 0, 0, 0);
        gl.VertexAttrib4(10, short.MinValue, short.MinValue, short.MaxValue, short.MaxValue);
        gl.VertexAttrib4(11, 1, 1, 1, 1);
        gl.VertexAttrib1(12, 0);
        gl.FrontFace(batch.IsMirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
        int first = batch.IsFar ? 0 : mesh.FineStart, end = batch.IsFar ? mesh.CoarseIndexCount : mesh.IndexCount;
        gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)(end - first), DrawElementsType.UnsignedInt, (void*)(first * sizeof(int)), (uint)batch.Instances.Length);
    }

    // Quads

    uint CreateQuadArray()
    {
        uint array = gl.GenVertexArray();
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        var indices = new ushort[MostQuads * 6];
        for (int quad = 0; quad < MostQuads; quad++)
            for (int i = 0; i < 6; i++)
                indices[quad * 6 + i] = (ushort)(quad * 4 + "012023"[i] - '0');
        gl.BufferData(BufferTargetARB.ElementArrayBuffer, (ReadOnlySpan<ushort>)indices, BufferUsageARB.StaticDraw);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, quadVertices);
        uint stride = (uint)sizeof(DrawVertex);
        int clip = (int)Marshal.OffsetOf<DrawVertex>(nameof(DrawVertex.Clip));
        SetArray(0, 3, VertexAttribPointerType.Float, false, stride, 0);
        SetArray(1, 4, VertexAttribPointerType.UnsignedByte, true, stride, (int)Marshal.OffsetOf<DrawVertex>(nameof(DrawVertex.Color)));
        SetArray(2, 2, VertexAttribPointerType.Float, false, stride, (int)Marshal.OffsetOf<DrawVertex>(nameof(DrawVertex.UV)));
        SetArray(10, 4, VertexAttribPointerType.Short, false, stride, clip);
        SetArray(11, 4, VertexAttribPointerType.UnsignedByte, false, stride, clip + (int)Marshal.OffsetOf<ClipEdges>(nameof(ClipEdges.SoftLeft)));
        SetArray(12, 1, VertexAttribPointerType.Float, false, stride, (int)Marshal.OffsetOf<DrawVertex>(nameof(DrawVertex.Gray)));
        return array;
    }

    void DrawQuads(ReadOnlySpan<DrawVertex> quads, Material material)
    {
        gl.BindVertexArray(quadArray);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, quadVertices);
        gl.VertexAttrib2(3, 0, 0);
        gl.VertexAttrib3(4, 0, 0, 0);
        gl.VertexAttrib4(5, 1, 0, 0, 0);
        gl.VertexAttrib4(6, 0, 1, 0, 0);
        gl.VertexAttrib4(7, 0, 0, 1, 0);
        Vector4 color = material.Tint;
        gl.VertexAttrib4(8, color.X, color.Y, color.Z, color.W);
        gl.VertexAttrib1(9, 1);
        for (int first = 0; first < quads.Length; first += MostQuads * 4)
        {
            ReadOnlySpan<DrawVertex> part = quads.Slice(first, Math.Min(quads.Length - first, MostQuads * 4));
            gl.BufferData(BufferTargetARB.ArrayBuffer, part, BufferUsageARB.StreamDraw);
            gl.DrawElements(PrimitiveType.Triangles, (uint)part.Length / 4 * 6, DrawElementsType.UnsignedShort, null);
        }
    }

    // State

    void SetPass(ShaderPass pass)
    {
        Set(EnableCap.Blend, (pass & ShaderPass.Blend) != 0);
        Set(EnableCap.CullFace, (pass & ShaderPass.BothSides) == 0);
        Set(EnableCap.PolygonOffsetFill, (pass & ShaderPass.PushBack) != 0);
        bool writesColor = (pass & ShaderPass.DepthOnly) == 0;
        gl.ColorMask(writesColor, writesColor, writesColor, writesColor);
        gl.DepthMask((pass & ShaderPass.KeepDepth) == 0);
        gl.DepthFunc((pass & ShaderPass.IgnoreDepth) == 0 ? DepthFunction.Lequal : DepthFunction.Always);
    }

    void Set(EnableCap what, bool on)
    {
        if (on)
            gl.Enable(what);
        else
            gl.Disable(what);
    }

    void SetScissor(RectInt area) => gl.Scissor(area.X, area.Y, (uint)Math.Max(area.Width, 0), (uint)Math.Max(area.Height, 0));

    static RectInt Overlap(RectInt a, RectInt b)
    {
        int left = Math.Max(a.X, b.X), bottom = Math.Max(a.Y, b.Y);
        return new(left, bottom, Math.Min(a.X + a.Width, b.X + b.Width) - left, Math.Min(a.Y + a.Height, b.Y + b.Height) - bottom);
    }

    // Textures and targets

    void BindTextures(in DrawBatch batch, ShaderSource source)
    {
        int unit = 0;
        foreach (ShaderValue value in source.Values)
        {
            if (value.Kind != ShaderValueKind.Texture)
                continue;
            Texture? texture = value.Name == "_MainTex" && batch.Texture != null ? batch.Texture : batch.Material.GetTexture(value.Name);
            GlTexture bound = texture != null ? (GlTexture)resources[texture.Handle]! : white;
            if (bound is GlTarget drawn)
                Settle(drawn);
            gl.ActiveTexture(TextureUnit.Texture0 + unit++);
            gl.BindTexture(TextureTarget.Texture2D, bound.Texture);
        }
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    void BindMap(int unit, int handle, TextureCompareMode mode)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, ((GlTarget)resources[handle]!).Texture);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)mode);
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    GlTexture CreateWhite()
    {
        var made = new GlTexture { Texture = gl.GenTexture(), Width = 1, Height = 1 };
        gl.BindTexture(TextureTarget.Texture2D, made.Texture);
        uint pixel = uint.MaxValue;
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, 1, 1, 0, PixelFormat.Rgba, PixelType.UnsignedByte, &pixel);
        SetFilter(TextureMinFilter.Nearest, TextureWrapMode.ClampToEdge);
        return made;
    }

    void Upload(Texture2D texture, RectInt area)
    {
        int levels = texture.HasSmallCopy ? TextureCopies.Levels : 1;
        for (int level = 0; level < levels; level++)
        {
            ReadOnlySpan<Color32> pixels = TextureCopies.Take(texture, level, area, out RectInt place);
            if (pixels.Length > 0)
                gl.TexSubImage2D(TextureTarget.Texture2D, level, place.X, place.Y, (uint)place.Width, (uint)place.Height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        }
    }

    uint CreateTargetTexture(int width, int height, InternalFormat format, PixelFormat pixels)
    {
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, format, (uint)width, (uint)height, 0, pixels, pixels == PixelFormat.Rgba ? PixelType.UnsignedByte : PixelType.UnsignedInt, null);
        SetFilter(TextureMinFilter.Linear, TextureWrapMode.ClampToEdge);
        return texture;
    }

    void SetFilter(TextureMinFilter filter, TextureWrapMode wrap)
    {
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)(filter == TextureMinFilter.Nearest ? TextureMagFilter.Nearest : TextureMagFilter.Linear));
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)wrap);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)wrap);
    }

    uint Attach(InternalFormat format, FramebufferAttachment at, int width, int height, int samples)
    {
        uint buffer = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, at, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }

    void FreeBuffers(GlTarget target)
    {
        gl.DeleteFramebuffer(target.Buffer);
        gl.DeleteFramebuffer(target.Smooth);
        gl.DeleteRenderbuffer(target.Depth);
        gl.DeleteRenderbuffer(target.SmoothColor);
        gl.DeleteRenderbuffer(target.SmoothDepth);
        if (!ReferenceEquals(this.target, target))
            return;
        this.target = null;
        Rebind();
    }

    static uint BufferOf(GlTarget? target) => target == null ? 0 : target.Smooth != 0 ? target.Smooth : target.Buffer;

    void Rebind() => gl.BindFramebuffer(FramebufferTarget.Framebuffer, BufferOf(target));

    (uint Buffer, int Width, int Height) Read(int source)
    {
        if (source == 0)
            return (0, (int)windowSize().X, (int)windowSize().Y);
        var drawn = (GlTarget)resources[source]!;
        Settle(drawn);
        return (drawn.Buffer, drawn.Width, drawn.Height);
    }

    /// <summary>Brings smoothed pixels over to the texture.</summary>
    void Settle(GlTarget drawn)
    {
        if (drawn.Smooth == 0 || !drawn.IsStale)
            return;
        drawn.IsStale = false;
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, drawn.Smooth);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, drawn.Buffer);
        gl.Disable(EnableCap.ScissorTest);
        gl.BlitFramebuffer(0, 0, drawn.Width, drawn.Height, 0, 0, drawn.Width, drawn.Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        gl.Enable(EnableCap.ScissorTest);
        Rebind();
    }

    /// <summary>Two extensions tell it in kilobytes; cards without them share the memory of the system.</summary>
    int ReadMemory()
    {
        const int DedicatedMemory = 0x9047, FreeTextureMemory = 0x87FC;
        int* kilobytes = stackalloc int[4];
        if (gl.IsExtensionPresent("GL_NVX_gpu_memory_info"))
            gl.GetInteger((GetPName)DedicatedMemory, kilobytes);
        else if (gl.IsExtensionPresent("GL_ATI_meminfo"))
            gl.GetInteger((GetPName)FreeTextureMemory, kilobytes);
        else
            return DeviceInfo.MemoryMb / 2;
        return *kilobytes >> 10;
    }
}
