/*
 * Builds a fixed battlefield and moves it one step per call, so that drawing can be measured on
 * the same pictures each time. The constructor creates the camera, the light and the four side
 * materials, then ground, tanks, buildings and smoke, and last the interface over the tanks. Move
 * advances a time of its own and sets camera, tanks, turrets and life bars from it. Whatever
 * stands on the ground gets its height from OnGround, which also shapes the ground itself.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>800 tanks of four sides with turning turrets, 200 buildings, 300 clouds of smoke, a hilly ground, and the interface above.</summary>
internal sealed class BenchScene
{
    public const int GroundLayer = 12, GroundSize = 128;

    private const int ChunkSize = 16, Units = 800, Buildings = 200, Clouds = 300;

    private static readonly Color32 Concrete = Color.FromHex("a39a88"), Glass = Color.FromHex("354450");

    // Alpha 0 marks what takes the colour of the side.
    private static readonly Color32 Side = new(95, 159, 192, 0);

    /// <summary>
    /// The fixed seed gives the same scene in each run. Tanks draw their numbers before clouds, so
    /// one more draw in between changes what comes after.
    /// </summary>
    private readonly Random random = new(1);
    private readonly Camera camera;
    private readonly Material[] sides;
    private readonly List<Transform> tanks = [], turrets = [];
    private readonly BenchInterface hud;
    private float time;

    public BenchScene()
    {
        camera = Add<Camera>("camera");
        (camera.FieldOfView, camera.Near, camera.Far) = (40, 5, 200);
        var sun = Add<Light>("sun");
        sun.Transform.LookAt(new Vector3(0.55f, -1, 0.45f), Axis.Up);
        (sun.Intensity, sun.Shadows) = (0.75f, LightShadows.Soft);
        // The materials must exist before tanks and buildings, which pick theirs by index.
        sides = [.. new[] { 0.55f, 0.03f, 0.12f, 0.3f }.Select(CreateSide)];
        AddGround();
        AddTanks();
        AddBuildings();
        var cloud = Templates.Read("effect cloud\n  emitter smoke rate=10 life=1 speed=0.6..1 size=0.3..0.4 grow=2 gravity=-0.3 shape=ball:0.2 ramp=smoke loop");
        for (var i = 0; i < Clouds; i++)
            SceneObject.Clone(cloud, OnGround(40 + random.NextSingle() * 48, 46 + random.NextSingle() * 34), Quaternion.Identity);
        // The tanks have to be in the list by now, because the interface makes one bar for each
        // entry.
        hud = new(tanks);
        Move();
    }

    public void Move()
    {
        // Each call counts as a thirtieth of a second whatever the real frame time, so frame n
        // looks the same on a slow machine.
        time += 1 / 30f;
        // The view circles around (64, 62), six units across and four in depth, with the camera
        // held at a constant offset from its target.
        var target = new Vector3(64 + 6 * MathF.Sin(time), 0, 62 + 4 * MathF.Cos(time));
        camera.Transform.Position = target + new Vector3(0, 33, -23);
        camera.Transform.LookAt(target, Axis.Up);
        foreach (var tank in tanks)
            tank.Translate(new(0.002f, 0, 0));
        foreach (var turret in turrets)
            turret.LocalEulerAngles = new(0, time * 40, 0);
        hud.Follow(camera);
    }

    private static T Add<T>(string name) where T : SceneComponent => new SceneObject(name, typeof(T)).GetComponent<T>()!;

    private static Material CreateSide(float hue)
    {
        var material = new Material(Shader.Find("entity")!);
        material.EnableKeyword("SC_RECOLORING_ON");
        material.SetFloat("_HNew", hue);
        return material;
    }

    /// <summary>
    /// Heights stay within -0.6 and 0.6. Mesh, collider and placed objects all use this formula; a
    /// change in only one of them would leave things floating or sunk.
    /// </summary>
    private static Vector3 OnGround(float x, float z) => new(x, 0.6f * MathF.Sin(x * 0.21f) * MathF.Cos(z * 0.17f), z);

    private static Transform AddPart(string name, Mesh mesh, Material material, Transform? parent, Vector3 place)
    {
        var part = Add<MeshRenderer>(name);
        (part.Mesh, part.SharedMaterial) = (mesh, material);
        part.Transform.SetParent(parent, false);
        part.Transform.LocalPosition = place;
        return part.Transform;
    }

    private void AddGround()
    {
        var material = new Material(Shader.Find("ground")!);
        var heights = Add<GroundCollider>("heights");
        heights.SceneObject.Layer = GroundLayer;
        // 128 cells need 129 points a side, listed row by row with x running fastest.
        heights.SetHeights(GroundSize, GroundSize, [.. Enumerable.Range(0, (GroundSize + 1) * (GroundSize + 1)).Select(i => OnGround(i % (GroundSize + 1), i / (GroundSize + 1)).Y)]);
        for (var z = 0; z < GroundSize; z += ChunkSize)
            for (var x = 0; x < GroundSize; x += ChunkSize)
                AddPart("ground", BuildGround(x, z), material, null, default).GetComponent<MeshRenderer>()!.CastsShadows = false;
    }

    private static Mesh BuildGround(int left, int bottom)
    {
        const int row = ChunkSize + 1;
        // The points already carry their world position, which is why AddGround places each chunk
        // at the origin.
        var places = Enumerable.Range(0, row * row).Select(i => OnGround(left + i % row, bottom + i / row)).ToArray();
        // These are the first corners of the cells. A row has 17 points for 16 cells, so the last
        // point of each row starts none, which leaves 256 of 272.
        var cells = Enumerable.Range(0, row * ChunkSize).Where(i => i % row < ChunkSize);
        var mesh = new Mesh("ground");
        mesh.SetVertices(places);
        mesh.SetColors([.. places.Select(place => (Color32)Color.Lerp(Color.FromHex("6d7f45"), Color.FromHex("8a7a52"), place.Y + 0.5f))]);
        // Two triangles per cell: cell 0 gives 0, 17, 18 and 0, 18, 1.
        mesh.SetTriangles([.. cells.SelectMany(i => new[] { i, i + row, i + row + 1, i, i + row + 1, i + 1 })]);
        mesh.RecalculateNormals();
        return mesh;
    }

    private void AddTanks()
    {
        var template = Templates.Find("conf_medium_tank")!;
        for (var i = 0; i < Units; i++)
        {
            // Twenty rows of forty: tank 85 is column 5 in row 2, at x 44 + 5.1 = 49.1 and z 50 +
            // 2.8 = 52.8.
            var tank = SceneObject.Clone(template, OnGround(44 + i % 40 * 1.02f, 50 + i / 40 * 1.4f), MathEx.AngleAxis(random.Next(360), Axis.Up));
            foreach (var part in tank.GetComponentsInChildren<MeshRenderer>())
                part.SharedMaterial = sides[i % sides.Length];
            tank.GetComponent<ClipPlayer>()!.Play("move");
            tanks.Add(tank.Transform);
            // The template must have a turret at this path, as Move turns each entry without a
            // null check.
            turrets.Add(tank.Transform.Find("body/turret")!);
        }
    }

    private void AddBuildings()
    {
        // Twelve separate meshes of the same shape, so the houses don't all share one mesh.
        var kinds = Enumerable.Range(0, 12).Select(_ => BuildHouse()).ToArray();
        // Eight rows of 25 on both sides of the tanks. The row number runs on past 100, so the
        // first half covers z 40 to 46.6 and the second 72 + 4 * 2.2 = 80.8 to 87.4.
        for (var i = 0; i < Buildings; i++)
            AddPart("house", kinds[i % kinds.Length], sides[i % sides.Length], null, OnGround(38 + i % 25 * 2.1f, (i < 100 ? 40 : 72) + i / 25 * 2.2f));
    }

    private static Mesh BuildHouse()
    {
        var shapes = new BenchShapes();
        shapes.AddBox(new(0, 0.4f, 0), new(1.8f, 0.8f, 1.8f), Concrete);
        shapes.AddBox(new(-0.4f, 1, 0.2f), new(0.8f, 0.5f, 1), Concrete);
        shapes.AddBox(new(0.5f, 0.87f, -0.3f), new(0.6f, 0.14f, 0.9f), Side);
        // Six windows in a row, two rows on each of two walls. Window 20 has column 2, upper row
        // and the far wall: (-0.15, 0.55, 0.91). The wall ends at 0.9, so the panes stick out a
        // little.
        for (var i = 0; i < 24; i++)
            shapes.AddBox(new(-0.75f + i % 6 * 0.3f, 0.25f + i / 12 * 0.3f, i / 6 % 2 == 0 ? -0.91f : 0.91f), new(0.16f, 0.2f, 0.03f), Glass, isDetail: true);
        return shapes.Build("house");
    }
}
