/*
 * Casts rays at box and ground colliders and compares hit, distance, point and normal with values
 * worked out by hand. Each test starts its own headless host and never steps it, so changes to
 * colliders have to count at once. Masks choose the layers: boxes are found in World unless moved,
 * the ground in Ground.
 */
namespace Engine.Tests;

public class RayTests
{
    const int Ground = 1 << 12, World = 1 << 1;

    // A ray along z from −10 against a box; the distance at which it is hit, 0 for none.
    static readonly Dictionary<string, (Vector3 Size, Vector3 Place, Vector3 Turn, Vector3 Scale, float Distance)> boxes = new()
    {
        ["box"] = (Vector3.One, default, default, Vector3.One, 9.5f),
        ["turned box"] = (Vector3.One, default, new(0, 45, 0), Vector3.One, 10 - MathF.Sqrt(0.5f)),
        ["scaled box"] = (Vector3.One, default, default, new(1, 1, 4), 8),
        ["beside"] = (Vector3.One, new(0.6f, 0, 0), default, Vector3.One, 0),
        ["behind"] = (Vector3.One, new(0, 0, -12), default, Vector3.One, 0),
        ["begins inside"] = (new(1, 1, 30), default, default, Vector3.One, 0),
        ["flat"] = (new(1, 1, 0), default, default, Vector3.One, 10),
        ["flat and leaning"] = (new(1, 1, 0), new(0, 0.2f, 0), new(45, 0, 0), Vector3.One, 9.8f),
        ["flat from its side"] = (new(0, 1, 1), new(0.01f, 0, 0), default, Vector3.One, 0),
        ["no size"] = (default, default, default, Vector3.One, 0),
        ["no scale"] = (Vector3.One, default, default, default, 0),
    };

    public static TheoryData<string> BoxCases => new(boxes.Keys);

    [Theory]
    [MemberData(nameof(BoxCases))]
    public void Boxes(string name)
    {
        using EngineHost host = EngineHost.Headless();
        BoxCollider box = new SceneObject("box").AddComponent<BoxCollider>();
        (box.Size, box.Transform.Position, box.Transform.EulerAngles, box.Transform.LocalScale) =
            (boxes[name].Size, boxes[name].Place, boxes[name].Turn, boxes[name].Scale);
        // A unit box is hit at 10 - 0.5 = 9.5. Turned by 45 degrees its edge comes nearer, to 10 -
        // 0.7071, and the leaning sheet, 0.2 higher, meets the ray at z = -0.2, so at 9.8. A ray
        // that begins inside a box misses it, and a miss has to leave the distance at 0.
        bool isHit = Physics.Raycast(new(new(0, 0, -10), Axis.Forward), World, out RayHit hit);
        Assert.Equal(boxes[name].Distance > 0, isHit);
        Assert.Equal(boxes[name].Distance, hit.Distance, 0.0001f);
        // The nearest box of the table is hit at 8, so a reach of 7 finds nothing.
        Assert.False(Physics.Raycast(new(new(0, 0, -10), Axis.Forward), World, out _, 7));
    }

    [Fact]
    public void Only_living_colliders_of_the_layers_count()
    {
        using EngineHost host = EngineHost.Headless();
        var ray = new Ray(new(0, 10, 0), -Axis.Up);
        BoxCollider[] boxes = Enumerable.Range(0, 5).Select(i => new SceneObject($"{i}").AddComponent<BoxCollider>()).ToArray();
        for (int i = 0; i < boxes.Length; i++)
            boxes[i].Transform.Position = new(0, i, 0);
        boxes[4].Enabled = false;
        boxes[3].SceneObject.Layer = 12;
        boxes[0].SceneObject.SetActive(false);
        var hits = new List<RayHit>();
        Assert.Equal(2, Physics.RaycastAll(ray, World, hits));
        // The hits are not sorted by distance: box 2 is nearer to the ray's start than box 1 but
        // comes later.
        Assert.Equal("1 2", string.Join(' ', hits.Select(hit => hit.Collider!.Name)));
        Assert.True(Physics.RaycastDown(0.2f, 0.2f, World, out RayHit top));
        Assert.Equal((new Vector3(0.2f, 2.5f, 0.2f), Axis.Up), (top.Point, top.Normal));
        // The box is gone without a step, and the ray falls on to the top of box 1 at 1.5, which
        // is 10 - 1.5 = 8.5 away.
        SceneObject.Destroy(boxes[2]);
        Assert.True(Physics.Raycast(ray, World, out RayHit next));
        Assert.Equal((boxes[1], 8.5f), (next.Collider, next.Distance));
    }

    [Fact]
    public void Ground_is_read_and_hit()
    {
        using EngineHost host = EngineHost.Headless();
        GroundCollider ground = MakeGround(40, 30, (x, z) => x * 0.5f + (z > 20 ? 3 : 0));
        ground.Transform.Position = new(100, 1, 50);
        Assert.Equal(1 + 5.25f, ground.HeightAt(110.5f, 60));
        // Outside the ground the nearest edge counts, here the corner (40, 30) with 20 + 3. Rays,
        // in contrast, miss there, as x = 99 shows below.
        Assert.Equal(1 + 20 + 3, ground.HeightAt(1000, 1000));
        Assert.True(Physics.RaycastDown(110.5f, 60, Ground, out RayHit below));
        Assert.Equal((new Vector3(110.5f, 6.25f, 60), ground), (below.Point, below.Collider));
        Assert.False(Physics.RaycastDown(99, 60, Ground, out _) || Physics.RaycastDown(110, 60, World, out _));
        // A look along the ground ends at the step, one from above where the heights say.
        Assert.True(Physics.Raycast(new(new(101, 4, 52), Axis.Forward), Ground, out RayHit step));
        Assert.True(step.Normal.Z < 0);
        // At local x = 1 the ground lies at 1 + 0.5 = 1.5 and climbs by 3 from z = 70 to 71, so
        // height 4 is reached (4 - 1.5) / 3 of the way.
        Assert.Equal(70 + (4 - 1.5f) / 3, step.Point.Z, 0.0001f);
        var look = new Ray(new(90, 40, 40), new(0.6f, -1, 0.4f));
        Assert.True(Physics.Raycast(look, Ground, out RayHit seen));
        Assert.Equal(ground.HeightAt(seen.Point.X, seen.Point.Z), seen.Point.Y, 0.001f);
        Assert.False(Physics.Raycast(new(new(90, 40, 40), new(-0.6f, -1, 0.4f)), Ground, out _));
    }

    static GroundCollider MakeGround(int columns, int rows, Func<int, int, float> height)
    {
        GroundCollider ground = new SceneObject("ground") { Layer = 12 }.AddComponent<GroundCollider>();
        // One height per corner, so one more than cells each way, with x running fastest: for 40
        // columns, i = 42 is x = 1, z = 1.
        ground.SetHeights(columns, rows, Enumerable.Range(0, (columns + 1) * (rows + 1)).Select(i => height(i % (columns + 1), i / (columns + 1))).ToArray());
        return ground;
    }
}
