/*
 * Uploads meshes into vertex arrays of their own and draws them instanced, and draws quads through
 * one shared array. CreateMesh ties attributes 0 to 4 to the mesh's vertex buffer and 5 to 9 to
 * the common buffer copies, which DrawMesh refills before it draws. An attribute without an array
 * takes a constant, and since constants belong to the context and not to the vertex array, both
 * draw methods set theirs every time. A mesh without normals is rebuilt flat when a shader first
 * asks for them.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

// Meshes and quads.
internal sealed unsafe partial class GlDevice
{
    const int TrianglesOfPortion = 8000;

    /// <summary>
    /// Grows under a software renderer only, as the test in StartPainters stops before the addition
    /// otherwise.
    /// </summary>
    int unpaintedTriangles;

    public int CreateMesh(Mesh mesh)
    {
        var made = new GlMesh { Array = gl.GenVertexArray(), Vertices = gl.GenBuffer(), Indices = gl.GenBuffer() };
        gl.BindVertexArray(made.Array);
        // The vertex array remembers its index buffer, so it has to be bound before this.
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, made.Indices);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, copies);
        uint stride = (uint)sizeof(DrawInstance);
        // Four vectors at bytes 0, 16, 32 and 48, then a single float at 64. The divisor makes
        // them advance once per instance instead of once per vertex.
        for (uint i = 0; i < 4; i++)
            SetArray(5 + i, 4, VertexAttribPointerType.Float, false, stride, (int)i * sizeof(Vector4));
        SetArray(9, 1, VertexAttribPointerType.Float, false, stride, 4 * sizeof(Vector4));
        for (uint i = 5; i <= 9; i++)
            gl.VertexAttribDivisor(i, 1);
        Fill(made, mesh);
        return Keep(made);
    }

    /// <summary>
    /// The handle and the vertex array stay. If the new data has no normals, HasNormals drops to
    /// false and the next draw that needs them makes the mesh flat again.
    /// </summary>
    public void UpdateMesh(int handle, Mesh mesh) => Fill((GlMesh)resources[handle]!, mesh);

    void Fill(GlMesh made, Mesh mesh)
    {
        // The cast lets one comparison catch both ends: -1 becomes 4294967295, which is beyond any
        // count.
        int count = mesh.VertexCount;
        foreach (int index in mesh.Triangles)
            if ((uint)index >= (uint)count)
            {
                EngineLog.Write(LogKind.Error, $"A triangle uses vertex {index}, but there are only {count}.", mesh);
                // Without indices DrawMesh draws nothing, and it doesn't try FillFlat, which would
                // read past the vertices.
                made.IndexCount = made.CoarseIndexCount = made.FineStart = 0;
                return;
            }
        made.CoarseIndexCount = mesh.CoarseIndexCount;
        made.FineStart = mesh.FineStart;
        Fill(made, mesh.Triangles, count, mesh.Vertices, mesh.Colors, mesh.UV(0), mesh.UV(1), mesh.Normals);
    }

    /// <summary>
    /// CoarseIndexCount and FineStart stay valid, because FlatMesh keeps the order and number of
    /// triangles and changes only their corners.
    /// </summary>
    void FillFlat(GlMesh made, Mesh mesh)
    {
        var flat = new FlatMesh(mesh);
        int count = mesh.VertexCount;
        Fill(made, flat.Triangles, flat.Origins.Count, flat.Spread(mesh.Vertices),
            Spread(mesh.Colors), Spread(mesh.UV(0)), Spread(mesh.UV(1)), flat.Normals.ToArray());

        // Values too few for the mesh become an empty array, which Fill then takes as absent.
        T[] Spread<T>(ReadOnlySpan<T> values) => values.Length < count ? [] : flat.Spread(values);
    }

    /// <summary>
    /// A kind of value counts as present only if it covers all vertices. With places, colors and
    /// one UV a vertex takes 12 + 4 + 8 = 24 bytes; for 100 vertices the colors start at byte 1200
    /// and the UVs at 1600.
    /// </summary>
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
        int size = sizeof(Vector3) + (made.HasColors ? sizeof(Color32) : 0) + (made.HasUV ? sizeof(Vector2) : 0)
            + (made.HasUV2 ? sizeof(Vector2) : 0) + (made.HasNormals ? sizeof(Vector3) : 0);
        // Only reserves the room; FillPart writes the parts into it.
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
            // An update can drop a kind of value that had an array before. As place doesn't move,
            // no gap is left.
            gl.DisableVertexAttribArray(index);
            return;
        }
        gl.BufferSubData(BufferTargetARB.ArrayBuffer, place, values[..count]);
        SetArray(index, size, type, type == VertexAttribPointerType.UnsignedByte, (uint)sizeof(T), place);
        place += count * sizeof(T);
    }

    /// <summary>
    /// The attribute keeps the buffer that is bound to ArrayBuffer at this moment, so callers bind
    /// the right one first.
    /// </summary>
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
        // Has to follow FillFlat, which leaves the mesh's own vertices bound here.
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
        // Attributes 10 to 12 have arrays for quads only. The widest range of a short stands in
        // for their Clip.
        gl.VertexAttrib4(10, short.MinValue, short.MinValue, short.MaxValue, short.MaxValue);
        gl.VertexAttrib4(11, 1, 1, 1, 1);
        gl.VertexAttrib1(12, 0);
        // Mirroring reverses the winding, so the front has to change with it or culling would
        // remove the wrong side.
        gl.FrontFace(batch.IsMirrored ? FrontFaceDirection.Ccw : FrontFaceDirection.CW);
        // With 900 indices, CoarseIndexCount 300 and FineStart 300, a far batch draws 0 to 300 and
        // a near one 300 to 900, from byte 1200 on.
        int first = batch.IsFar ? 0 : mesh.FineStart, end = batch.IsFar ? mesh.CoarseIndexCount : mesh.IndexCount;
        gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)(end - first),
            DrawElementsType.UnsignedInt, (void*)(first * sizeof(int)), (uint)batch.Instances.Length);
        StartPainters((end - first) / 3 * batch.Instances.Length);
    }

    /// <summary>Software places triangles on this thread and paints them on others, which begin only when they are told to.</summary>
    void StartPainters(int triangles)
    {
        if (!IsSoftware || (unpaintedTriangles += triangles) < TrianglesOfPortion)
            return;
        // 600 indices in 10 instances are 2000 triangles, so the fourth such draw flushes.
        unpaintedTriangles = 0;
        gl.Flush();
    }

    uint CreateQuadArray()
    {
        uint array = gl.GenVertexArray();
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        ushort[] indices = new ushort[MostQuads * 6];
        // Quad 1 gets 4, 5, 6, 4, 6, 7. The last quad ends at 65535, the highest index a ushort
        // holds.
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
        // Quads have no instances: three unit vectors stand for the first three, and the tint
        // takes the place of the fourth.
        gl.VertexAttrib4(5, 1, 0, 0, 0);
        gl.VertexAttrib4(6, 0, 1, 0, 0);
        gl.VertexAttrib4(7, 0, 0, 1, 0);
        Vector4 color = material.Tint;
        gl.VertexAttrib4(8, color.X, color.Y, color.Z, color.W);
        gl.VertexAttrib1(9, 1);
        // Counts vertices, four to a quad. 70000 go out as 65536 and 4464, the latter with 6696
        // indices. Indices start at 0 in every part, since each part refills the buffer from its
        // beginning.
        for (int first = 0; first < quads.Length; first += MostQuads * 4)
        {
            ReadOnlySpan<DrawVertex> part = quads.Slice(first, Math.Min(quads.Length - first, MostQuads * 4));
            gl.BufferData(BufferTargetARB.ArrayBuffer, part, BufferUsageARB.StreamDraw);
            gl.DrawElements(PrimitiveType.Triangles, (uint)part.Length / 4 * 6, DrawElementsType.UnsignedShort, null);
        }
    }
}
