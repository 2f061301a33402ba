/*
 * Makes, fills, copies and binds textures and the framebuffers that draw into them. Uploads and
 * filter settings act on whichever texture is bound, so callers bind first, and BindTextures and
 * BindMap go back to unit 0 when they are done. A target with several samples has two
 * framebuffers: drawing goes to Smooth, and Settle brings the result to the texture behind Buffer
 * before it is sampled, copied or read. Methods that bind another framebuffer end with Rebind, so
 * the current view can go on drawing.
 */
using Silk.NET.OpenGL;

namespace Engine;

// Textures, and targets to draw into.
internal sealed unsafe partial class GlDevice
{
    /// <summary>
    /// Reserves storage for each level first, then uploads the used rows; those beyond UsedHeight
    /// get no pixels here.
    /// </summary>
    public int CreateTexture(Texture2D texture)
    {
        var made = new GlTexture { Texture = gl.GenTexture(), Width = texture.Width, Height = texture.Height };
        gl.BindTexture(TextureTarget.Texture2D, made.Texture);
        int levels = texture.HasSmallCopy ? TextureCopies.Levels : 1;
        // A side never falls below one pixel: a height of 4 at level 3 would be 4 >> 3 = 0 and
        // becomes 1.
        for (int level = 0; level < levels; level++)
            gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)Math.Max(made.Width >> level, 1), (uint)Math.Max(made.Height >> level, 1),
                0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        SetFilter(levels > 1 ? TextureMinFilter.LinearMipmapNearest : TextureMinFilter.Linear,
            texture.Repeats ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge);
        // OpenGL expects a far longer chain of levels by default and would treat the texture as
        // incomplete under a mipmap filter.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, levels - 1);
        Upload(texture, new(0, 0, texture.Width, texture.UsedHeight));
        return Keep(made);
    }

    /// <summary>
    /// Storage keeps the size it got in CreateTexture, so the area has to lie within that.
    /// </summary>
    public void UpdateTexture(int handle, Texture2D texture, RectInt area)
    {
        gl.BindTexture(TextureTarget.Texture2D, ((GlTexture)resources[handle]!).Texture);
        Upload(texture, area);
    }

    public int CreateTarget(int width, int height, int samples)
    {
        var made = new GlTarget
        {
            Texture = CreateTargetTexture(width, height, InternalFormat.Rgba8, PixelFormat.Rgba),
            Width = width,
            Height = height,
            Buffer = gl.GenFramebuffer(),
        };
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, made.Buffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, made.Texture, 0);
        if (samples > 1)
        {
            // The smoothed framebuffer has its own color and depth. The plain one needs no depth
            // then, as it only receives finished color.
            made.Smooth = gl.GenFramebuffer();
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, made.Smooth);
            made.SmoothColor = Attach(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0, width, height, samples);
            made.SmoothDepth = Attach(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment, width, height, samples);
        }
        else
            made.Depth = Attach(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment, width, height, 0);
        // A target may be made while a view is being drawn, so its framebuffer comes back.
        Rebind();
        return Keep(made);
    }

    public int CreateDepthMap(int width, int height)
    {
        var made = new GlTarget
        {
            Texture = CreateTargetTexture(width, height, InternalFormat.DepthComponent24, PixelFormat.DepthComponent),
            Width = width,
            Height = height,
            Buffer = gl.GenFramebuffer(),
        };
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, made.Buffer);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, made.Texture, 0);
        // There is no color attachment, and OpenGL 3.3 calls such a framebuffer incomplete unless
        // both buffers are set to none.
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
        Rebind();
        return Keep(made);
    }

    /// <summary>
    /// Handle 0 means the window on either side. The picture is stretched where the sizes differ.
    /// </summary>
    public void Copy(int source, int destination)
    {
        (uint from, int width, int height) = Read(source);
        Vector2 size = windowSize();
        GlTarget? into = destination == 0 ? null : (GlTarget)resources[destination]!;
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, into?.Buffer ?? 0);
        // The scissor would cut the copy too. The rest of the device counts on the test being on,
        // so it returns right after.
        gl.Disable(EnableCap.ScissorTest);
        gl.BlitFramebuffer(0, 0, width, height, 0, 0, into?.Width ?? (int)size.X,
            into?.Height ?? (int)size.Y, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
        gl.Enable(EnableCap.ScissorTest);
        Rebind();
    }

    /// <summary>
    /// Takes the depth inside the current view's viewport, so it has to run after SetView and
    /// before the target changes.
    /// </summary>
    public void CopyDepth(int map)
    {
        var into = (GlTarget)resources[map]!;
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, BufferOf(target));
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, into.Buffer);
        gl.Disable(EnableCap.ScissorTest);
        // OpenGL allows only Nearest for depth and wants the same depth format on both sides. From
        // a smoothed target, both rectangles must also have the same size.
        gl.BlitFramebuffer(viewport.X, viewport.Y, viewport.X + viewport.Width, viewport.Y + viewport.Height, 0,
            0, into.Width, into.Height, ClearBufferMask.DepthBufferBit, BlitFramebufferFilter.Nearest);
        gl.Enable(EnableCap.ScissorTest);
        Rebind();
    }

    /// <summary>
    /// The span needs room for width times height pixels. OpenGL delivers the lowest row first,
    /// hence the call to TurnOver.
    /// </summary>
    public void ReadPixels(int source, Span<Color32> into)
    {
        (uint from, int width, int height) = Read(source);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, into);
        TextureCopies.TurnOver(into, width, height);
        Rebind();
    }

    /// <summary>
    /// Units are counted over the texture values in their order, just as the constructor of
    /// GlProgram numbers its samplers. Both loops have to change together.
    /// </summary>
    void BindTextures(in DrawBatch batch, ShaderSource source)
    {
        int unit = 0;
        foreach (ShaderValue value in source.Values)
        {
            if (value.Kind != ShaderValueKind.Texture)
                continue;
            Texture? texture = value.Name == "_MainTex" && batch.Texture != null ? batch.Texture : batch.Material.GetTexture(value.Name);
            // First, since a picture that is made or changed now is bound for that.
            gl.ActiveTexture(TextureUnit.Texture0 + unit++);
            // A texture that isn't set reads as white, which leaves a color multiplied by it
            // unchanged.
            GlTexture bound = texture != null ? (GlTexture)resources[texture.Handle]! : white;
            // Samples drawn so far must reach the texture before the shader reads it.
            if (bound is GlTarget drawn)
                Settle(drawn);
            gl.BindTexture(TextureTarget.Texture2D, bound.Texture);
        }
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    void BindMap(int unit, int handle, TextureCompareMode mode)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, ((GlTarget)resources[handle]!).Texture);
        // The mode is stored in the texture, and one map can serve for shadow comparison or as
        // plain depth, so each binding sets it anew.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)mode);
        gl.ActiveTexture(TextureUnit.Texture0);
    }

    /// <summary>
    /// Isn't passed to Keep, so it has no handle and Free can't reach it.
    /// </summary>
    GlTexture CreateWhite()
    {
        var made = new GlTexture { Texture = gl.GenTexture(), Width = 1, Height = 1 };
        gl.BindTexture(TextureTarget.Texture2D, made.Texture);
        uint pixel = uint.MaxValue;
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, 1, 1, 0, PixelFormat.Rgba, PixelType.UnsignedByte, &pixel);
        SetFilter(TextureMinFilter.Nearest, TextureWrapMode.ClampToEdge);
        return made;
    }

    /// <summary>In bands, so that no copy of a whole large picture is needed.</summary>
    void Upload(Texture2D texture, RectInt area)
    {
        const int BandHeight = 64;
        // An area 150 rows high goes up in bands of 64, 64 and 22.
        for (int row = 0; row < area.Height; row += BandHeight)
            UploadBand(texture, new(area.X, area.Y + row, area.Width, Math.Min(BandHeight, area.Height - row)));
    }

    void UploadBand(Texture2D texture, RectInt area)
    {
        int levels = texture.HasSmallCopy ? TextureCopies.Levels : 1;
        for (int level = 0; level < levels; level++)
        {
            ReadOnlySpan<Color32> pixels = TextureCopies.Take(texture, level, area, out RectInt place);
            // A band may yield nothing for a level, and then there is nothing to send. The place
            // is measured in pixels of that level.
            if (pixels.Length > 0)
                gl.TexSubImage2D(TextureTarget.Texture2D, level, place.X, place.Y, (uint)place.Width,
                    (uint)place.Height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        }
    }

    uint CreateTargetTexture(int width, int height, InternalFormat format, PixelFormat pixels)
    {
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        // Format and type have to suit the internal format even though no pixels are passed.
        gl.TexImage2D(TextureTarget.Texture2D, 0, format, (uint)width, (uint)height, 0, pixels,
            pixels == PixelFormat.Rgba ? PixelType.UnsignedByte : PixelType.UnsignedInt, null);
        SetFilter(TextureMinFilter.Linear, TextureWrapMode.ClampToEdge);
        return texture;
    }

    void SetFilter(TextureMinFilter filter, TextureWrapMode wrap)
    {
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)filter);
        // Enlarging knows no mipmap filters, so all but Nearest become Linear.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter,
            (int)(filter == TextureMinFilter.Nearest ? TextureMagFilter.Nearest : TextureMagFilter.Linear));
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)wrap);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)wrap);
    }

    /// <summary>
    /// Acts on the framebuffer bound at the time. With 0 samples the storage is an ordinary one.
    /// </summary>
    uint Attach(InternalFormat format, FramebufferAttachment at, int width, int height, int samples)
    {
        uint buffer = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, at, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }

    /// <summary>
    /// Names that were never made are 0, which OpenGL ignores when deleting.
    /// </summary>
    void FreeBuffers(GlTarget target)
    {
        gl.DeleteFramebuffer(target.Buffer);
        gl.DeleteFramebuffer(target.Smooth);
        gl.DeleteRenderbuffer(target.Depth);
        gl.DeleteRenderbuffer(target.SmoothColor);
        gl.DeleteRenderbuffer(target.SmoothDepth);
        if (!ReferenceEquals(this.target, target))
            return;
        // The current view must not keep a deleted framebuffer; until the next SetView, drawing
        // goes to the window.
        this.target = null;
        Rebind();
    }

    /// <summary>
    /// Where drawing goes: the window without a target, else the smoothed framebuffer if there is
    /// one.
    /// </summary>
    static uint BufferOf(GlTarget? target) => target == null ? 0 : target.Smooth != 0 ? target.Smooth : target.Buffer;

    void Rebind() => gl.BindFramebuffer(FramebufferTarget.Framebuffer, BufferOf(target));

    (uint Buffer, int Width, int Height) Read(int source)
    {
        if (source == 0)
            return (0, (int)windowSize().X, (int)windowSize().Y);
        var drawn = (GlTarget)resources[source]!;
        // Buffer holds the finished picture only after this.
        Settle(drawn);
        return (drawn.Buffer, drawn.Width, drawn.Height);
    }

    /// <summary>Brings smoothed pixels over to the texture.</summary>
    void Settle(GlTarget drawn)
    {
        // Without smoothing, drawing reaches the texture directly. Otherwise Clear and Draw set
        // IsStale, so the copy is made once however often the texture is used.
        if (drawn.Smooth == 0 || !drawn.IsStale)
            return;
        drawn.IsStale = false;
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, drawn.Smooth);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, drawn.Buffer);
        gl.Disable(EnableCap.ScissorTest);
        gl.BlitFramebuffer(0, 0, drawn.Width, drawn.Height, 0, 0, drawn.Width, drawn.Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        gl.Enable(EnableCap.ScissorTest);
        // BindTextures comes here in the middle of Draw, which still has to draw into its own
        // target.
        Rebind();
    }
}
