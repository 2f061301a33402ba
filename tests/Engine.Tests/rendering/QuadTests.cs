/*
 * Checks how quads and lines look by drawing small scenes and reading single pixels back. A test
 * hands Add an action that fills a QuadBuffer; a QuadRenderer keeps it and runs it while Take
 * draws, so what the action captures can be read after Take. In the flat scene world point (x, y)
 * lands on pixel (160 + x, 90 + y), counted from the bottom left. Expected colours follow from the
 * blue clear colour, or from the black box in the smoke test.
 */
namespace Engine.Tests;

public class QuadTests
{
    /// <summary>Draws quads as an interface camera would: one unit is one pixel, the origin lies in the middle.</summary>
    sealed class QuadRenderer : Renderer
    {
        public Action<QuadBuffer>? Write { get; set; }

        internal override void WriteQuads(QuadBuffer quads, DrawView view) => Write?.Invoke(quads);
    }

    [Fact]
    public void Quads_are_blended_added_greyed_and_cut()
    {
        using DrawnScene scene = CreateFlatScene();
        Texture2D half = new(1, 1, [new(255, 255, 255, 128)]);
        int runs = 0;
        Add(scene, quads =>
        {
            quads.Material = null;
            quads.Add(new Rect(-150, 0, 20, 20), default, new Color32(255, 0, 0, 128));
            // The corners go round the quad: (-100, 0), (-100, 20), (-80, 20), (-80, 0). Alpha 0
            // with red 100 leaves the background whole and adds to it, so blue (0, 0, 255) becomes
            // (100, 0, 255).
            Span<DrawVertex> glow = quads.Add();
            for (int i = 0; i < 4; i++)
                (glow[i].Position, glow[i].Color) = (new(-100 + (i >= 2 ? 20 : 0), i is 1 or 2 ? 20 : 0, 0), new(100, 0, 0, 0));
            quads.Material = new Material(Shader.Find("Unlit/Transparent Gray")!);
            quads.Add(new Rect(-50, 0, 20, 20), default, Color.Red);
            quads.Material = null;
            // Clip edges count in screen pixels, not in the quad's units. 165 to 175 within 0 to
            // 170 leaves columns 165 to 170: of the quad at 160 to 180, pixel 167 is red while 163
            // and 172 stay blue.
            quads.Clip = new ClipEdges(new(165, 95, 10, 10)).Within(new(new(0, 0, 170, 180)));
            quads.Add(new Rect(0, 0, 20, 20), default, Color.Red);
            // The second value softens the left and right edges over 10 pixels. The middle of
            // pixel 215 lies 5.5 pixels inside the edge at 210, which gives red 0.55 * 255 = 140.
            quads.Clip = new(new(210, 90, 40, 40), new(10, 0));
            quads.Add(new Rect(40, 0, 60, 20), default, Color.Red);
            quads.Clip = ClipEdges.None;
            // Read before the texture changes: the changes of material and clip up to here must
            // still fit into one run.
            runs = quads.RunCount;
            quads.Texture = half;
            quads.Add(new Rect(120, 0, 20, 20), new(0, 0, 1, 1), Color.Red);
        });
        Texture2D picture = scene.Take("quads");
        Assert.Equal(1, runs);
        AssertNear(new(128, 0, 127), picture.At(20, 100));
        AssertNear(new(100, 0, 255), picture.At(70, 100));
        AssertNear(new(76, 76, 76), picture.At(120, 100));
        AssertNear(new(255, 0, 0), picture.At(167, 97));
        AssertNear(new(0, 0, 255), picture.At(163, 97));
        AssertNear(new(0, 0, 255), picture.At(172, 97));
        AssertNear(new(140, 0, 115), picture.At(215, 100));
        AssertNear(new(255, 0, 0), picture.At(230, 100));
        AssertNear(new(128, 0, 127), picture.At(290, 100));
    }

    [Fact]
    public void Pictures_in_the_atlas_stay_apart_and_arrive_after_the_first_drawing()
    {
        using DrawnScene scene = CreateFlatScene();
        AtlasPlace red = PictureAtlas.Shared.Add(5, 7, Enumerable.Repeat(new Color32(255, 0, 0), 35).ToArray()), green = default;
        Add(scene, quads =>
        {
            quads.Texture = red.Page;
            quads.Add(new Rect(0, 0, 50, 70), red.UV, Color.White);
            // The action captures the variable, not its value, so assigning green after the first
            // picture switches this quad on for the second.
            if (green != default)
                quads.Add(new Rect(-100, 0, 10, 10), green.UV, Color.White);
        });
        Assert.Equal(new Color32(255, 0, 0), scene.Take("atlas-first").At(200, 155));
        green = PictureAtlas.Shared.Add(40, 40, Enumerable.Repeat(new Color32(0, 255, 0), 1600).ToArray());
        Texture2D picture = scene.Take("atlas-second");
        Assert.Equal(new Color32(255, 0, 0), picture.At(162, 92));
        Assert.Equal(new Color32(0, 255, 0), picture.At(65, 95));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Smoke_is_thin_where_it_meets_solid_things(bool isSoft)
    {
        using var scene = new DrawnScene(new(0, 0, -5), Vector3.Zero);
        scene.Camera.WritesDepthTexture = isSoft;
        DrawnScene.AddBox(new(0, 0, 1), new(9, 9, 1), Color.Black);
        Add(scene, quads => quads.Add(new Rect(-1, -1, 2, 2), default, Color.White));
        Add(scene, quads =>
        {
            // The box's front face is at z = 0.5. This quad is 0.05 before it and must fade to
            // about a fifth when the camera writes depth; the one at z = 0 is far enough away to
            // stay white.
            quads.Place = Matrix4x4.CreateTranslation(0, 0, 0.45f);
            quads.Add(new Rect(-4, -1, 2, 2), default, Color.White);
        });
        Texture2D picture = scene.Take("smoke");
        Vector3 near = scene.Camera.WorldToScreen(new(-3, 0, 0.45f));
        Assert.Equal(255, picture.At(160, 90).R);
        Assert.InRange(picture.At(near.X, near.Y).R, isSoft ? 40 : 255, isSoft ? 60 : 255);
    }

    [Fact]
    public void Lines_of_a_camera_hook_lie_on_their_pixels()
    {
        using DrawnScene scene = CreateFlatScene();
        scene.Camera.SceneObject.AddComponent<Lines>();
        Texture2D picture = scene.Take("lines");
        Assert.Equal(new Color32(255, 255, 255), picture.At(50, 20));
        Assert.Equal(new Color32(0, 0, 255), picture.At(50, 22));
        Assert.Equal(new Color32(255, 255, 0), picture.At(200, 90));
        Assert.Equal(new Color32(0, 0, 255), picture.At(200, 92));
    }

    sealed class Lines : SceneComponent
    {
        protected override void OnCameraRendered()
        {
            // Vector2 points are pixels of the screen, Vector3 points are places in the world. The
            // halves aim at pixel middles: world y 0.5 is row 90.
            Drawing.Lines([new Vector2(10.5f, 20.5f), new(99.5f, 20.5f)], Color.White);
            Drawing.Lines([new Vector3(20, 0.5f, 0), new(100, 0.5f, 0)], Color.Yellow);
        }
    }

    static DrawnScene CreateFlatScene()
    {
        var scene = new DrawnScene(new(0, 0, -10), Vector3.Zero);
        scene.Camera.Orthographic = true;
        scene.Camera.OrthographicSize = DrawnScene.Height / 2;
        return scene;
    }

    static void Add(DrawnScene scene, Action<QuadBuffer> write)
    {
        _ = scene;
        new SceneObject("quads", typeof(QuadRenderer)).GetComponent<QuadRenderer>()!.Write = write;
    }

    static void AssertNear(Color32 expected, Color32 actual)
    {
        // The channel that is furthest off decides, and alpha is not compared. Two steps are
        // allowed because blending rounds.
        int way = Math.Max(Math.Max(Math.Abs(expected.R - actual.R), Math.Abs(expected.G - actual.G)), Math.Abs(expected.B - actual.B));
        Assert.True(way <= 2, $"Expected {expected}, got {actual}.");
    }
}
