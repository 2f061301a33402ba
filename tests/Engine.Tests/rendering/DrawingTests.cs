/*
 * Draws small scenes and checks pixels, draw calls or the states of objects. Where pixels matter,
 * boxes are placed through DrawnScene, a picture is taken, and Camera.WorldToScreen often finds
 * the point to look at for a place in the world. The tests of draw calls and of the simple model
 * run headless. Two small components act inside a frame: Shower copies a picture onto the screen,
 * and Photographer captures the screen at the frame's end.
 */
namespace Engine.Tests;

public class DrawingTests
{
    [Fact]
    public void Right_up_and_far_are_where_a_left_handed_world_has_them()
    {
        using var scene = new DrawnScene(new(0, 6, -8), Vector3.Zero);
        DrawnScene.AddBox(Vector3.Zero, new(4, 0.2f, 4), Color.White);
        DrawnScene.AddBox(new(1.7f, 0.4f, 1.7f), new(0.6f), Color.Red);
        DrawnScene.AddBox(new(-1.7f, 0.4f, 1.7f), new(0.6f), Color.Green);
        Texture2D picture = scene.Take("left-handed");
        Vector3 right = scene.Camera.WorldToScreen(new(1.7f, 0.7f, 1.7f)), left = scene.Camera.WorldToScreen(new(-1.7f, 0.7f, 1.7f));
        Assert.True(right.X > left.X && right.Y > DrawnScene.Height / 2);
        Assert.True(picture.At(right.X, right.Y) is { R: > 100, G: < 20 });
        Assert.True(picture.At(left.X, left.Y) is { G: > 100, R: < 20 });
        Assert.Equal(new Color32(0, 0, 255), picture.At(5, 5));
    }

    [Fact]
    public void Sides_and_states_colour_their_models()
    {
        using var scene = new DrawnScene(new(0, 6, -4), Vector3.Zero);
        var side = new Color32(80, 120, 200, 0);
        MeshRenderer[] boxes = [.. Enumerable.Range(0, 6).Select(i => DrawnScene.AddBox(new(i - 2.5f, 0, 0), new(0.7f), side))];
        // This mesh is made without the alpha of 0 that the other boxes have in their colour, so
        // box 0 stays blue while the same keyword turns box 1 red.
        boxes[0].Mesh = DrawnScene.BoxMesh(new(80, 120, 200));
        foreach (MeshRenderer box in boxes)
        {
            box.Material!.EnableKeyword("SC_RECOLORING_ON");
            box.Material.SetFloat("_HNew", 0);
        }
        boxes[2].Material!.EnableKeyword("SC_SATURATION_ON");
        boxes[3].Material!.Color = new(0, 1, 1);
        var values = new MaterialValues();
        values.SetColor("_Color", Color.Black);
        boxes[4].WriteValues(values);
        // The same object is emptied and filled again, which works only if box 4 keeps the black
        // it was given.
        values.Clear();
        values.SetFloat("_Alpha", 0.5f);
        boxes[5].WriteValues(values);
        Texture2D picture = scene.Take("sides");
        Color32[] tops = [.. boxes.Select(box => scene.Camera.WorldToScreen(box.Transform.Position + new Vector3(0, 0.35f, 0)))
            .Select(at => picture.At(at.X, at.Y))];
        Assert.True(tops[0].B > tops[0].R * 2);
        Assert.True(tops[1].R > tops[1].B * 1.8f);
        Assert.True(tops[2].R == tops[2].B && tops[2].R > 60);
        Assert.True(tops[3].R == 0 && tops[3].B > 40);
        Assert.Equal(new Color32(0, 0, 0), tops[4]);
        Vector3 left = scene.Camera.WorldToScreen(boxes[5].Transform.Position + new Vector3(-0.3f, 0.35f, 0));
        // Half alpha leaves out pixels in a pattern instead of blending: in a block of 4 x 4,
        // walked row by row, 8 are drawn.
        int drawn = Enumerable.Range(0, 16).Count(i => picture.At(left.X + i % 4, left.Y + i / 4).R > 60);
        Assert.Equal(8, drawn);
    }

    [Fact]
    public void Things_behind_glass_are_drawn_first_whatever_their_order()
    {
        using var scene = new DrawnScene(new(0, 0, -5), Vector3.Zero);
        foreach (float z in new[] { 0f, 2, 1 })
            DrawnScene.AddBox(new(0, 0, z), new(1, 1, 0.1f), z switch { 0 => new(1, 0, 0, 0.5f), 1 => new(0, 1, 0, 0.5f), _ => new(1, 1, 1, 1) }, "plain");
        // From back to front come white, green at z = 1 and red at z = 0, each pane blending twice
        // at one half. Green leaves (64, 255, 64); red then gives 64 / 4 + 255 * 3 / 4 = 207 for
        // R, 255 / 4 = 64 for G and 64 / 4 = 16 for B.
        Color32 middle = scene.Take("glass").At(DrawnScene.Width / 2, DrawnScene.Height / 2);
        // Both sides of each pane count.
        Assert.True(middle is { R: > 200, G: > 55 and < 70, B: > 10 and < 20 }, $"{middle}");
    }

    [Fact]
    public void Copies_of_a_mesh_take_one_draw_call_whatever_their_own_values()
    {
        var platform = new HeadlessPlatform(1280, 720);
        using var host = new EngineHost(platform);
        var camera = new SceneObject("camera", typeof(Camera));
        camera.Transform.Position = new(0, 0, -50);
        Mesh mesh = DrawnScene.BoxMesh(Color.White);
        var material = new Material(Shader.Find("entity")!);
        var values = new MaterialValues();
        for (int i = 0; i < 100; i++)
        {
            MeshRenderer box = DrawnScene.AddBox(new(i % 10, i / 10, 0), Vector3.One, Color.White);
            (box.Mesh, box.SharedMaterial) = (mesh, material);
            // Each box has its own colour, and yet the shared mesh and material must let all 100
            // go in one call.
            values.SetColor("_Color", new(i / 100f, 0, 0));
            box.WriteValues(values);
        }
        host.Step();
        Assert.Equal(1, platform.DrawCount);
    }

    [Fact]
    public void The_world_can_be_drawn_into_a_picture_and_blurred()
    {
        using var scene = new DrawnScene(new(0, 0, -5), Vector3.Zero);
        DrawnScene.AddBox(Vector3.Zero, new(2), Color.Red, "plain");
        scene.Host.Step();
        var picture = new RenderTarget(80, 45);
        RenderTarget other = RenderTarget.Borrow(80, 45);
        Drawing.Clear(picture, Color.Grey);
        scene.Camera.Target = picture;
        scene.Camera.Render();
        // Without this the camera would go on drawing into the small picture instead of the
        // screen.
        scene.Camera.Target = null;
        var blur = new Material(Shader.Find("blur")!);
        for (int i = 0; i < 2; i++)
        {
            // Pass 0 goes to the borrowed target and pass 1 back, so the two never read and write
            // the same one, and after each round the result is in picture.
            Drawing.Copy(picture, other, blur, 0);
            Drawing.Copy(other, picture, blur, 1);
        }
        other.GiveBack();
        Assert.Same(other, RenderTarget.Borrow(80, 45));
        scene.Camera.SceneObject.AddComponent<Shower>().Picture = picture;
        Texture2D shown = scene.Take("blur-picture");
        Assert.Equal(new Color32(255, 0, 0), shown.At(160, 90));
        Assert.Equal(new Color32(0, 0, 255), shown.At(20, 20));
        // Red and blue mix only at the blurred edge; the middle and the corner above stay pure.
        Assert.Contains(shown.Pixels, pixel => pixel is { R: > 80 and < 170, B: > 80 and < 170 });
    }

    sealed class Shower : SceneComponent
    {
        public RenderTarget Picture { get; set; } = null!;

        /// <summary>
        /// A null destination means the screen. The copy comes after the camera's own drawing and
        /// so covers the world.
        /// </summary>
        protected override void OnCameraRendered() => Drawing.Copy(Picture, null, new Material(Shader.Find("plain")!));
    }

    [Fact]
    public void A_broken_shader_is_magenta_and_logged()
    {
        using var scene = new DrawnScene(new(0, 0, -5), Vector3.Zero);
        DrawnScene.AddBox(Vector3.Zero, new(2), Color.Red).SharedMaterial = new Material(new Shader("broken", new("broken", "void main() { nonsense }")));
        // A shader that doesn't compile throws nothing here: the box is still drawn, in magenta,
        // and the log names the shader.
        Assert.Equal(new Color32(255, 0, 255), scene.Take("broken").At(DrawnScene.Width / 2, DrawnScene.Height / 2));
        Assert.Contains(scene.Host.ErrorLines, line => line.Contains("broken"));
    }

    [Fact]
    public void From_afar_the_simple_model_stands_in()
    {
        using EngineHost host = EngineHost.Headless();
        var camera = new SceneObject("camera", typeof(Camera));
        LodGroup group = new SceneObject("group", typeof(LodGroup)).GetComponent<LodGroup>()!;
        group.SwitchDistance = 10;
        SceneObject near = new("near"), far = new("far");
        near.Transform.SetParent(group.Transform, false);
        far.Transform.SetParent(group.Transform, false);
        // The way back to 5 checks that the switch also turns around.
        foreach (float distance in new[] { 5, 15, 5 })
        {
            camera.Transform.Position = new(0, 0, -distance);
            host.Step();
            Assert.Equal((distance < 10, distance > 10), (near.ActiveSelf, far.ActiveSelf));
        }
    }

    [Fact]
    public void Renderers_know_whether_they_were_seen()
    {
        using var scene = new DrawnScene(new(0, 0, -5), Vector3.Zero);
        MeshRenderer before = DrawnScene.AddBox(Vector3.Zero, Vector3.One, Color.Red), behind = DrawnScene.AddBox(new(0, 0, -9), Vector3.One, Color.Red);
        // Until a first frame is drawn a renderer counts as seen, even one behind the camera.
        Assert.True(behind.WasSeen);
        scene.Host.Step();
        Assert.True(before.WasSeen);
        Assert.False(behind.WasSeen);
        before.SceneObject.SetActive(false);
        // Switching the object off counts at once, without another frame.
        Assert.False(before.WasSeen);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Models_throw_shadows_on_the_ground(bool isStill)
    {
        using var scene = new DrawnScene(new(0, 12, -6), Vector3.Zero);
        scene.Sun.Shadows = LightShadows.Hard;
        // The ground casts no shadow, so what darkens it comes from the box.
        DrawnScene.AddBox(new(0, -0.1f, 0), new(8, 0.1f, 8), Color.White, "ground").CastsShadows = false;
        DrawnScene.AddBox(new(0, 0.5f, 0), new(1, 1, 1), Color.Red);
        Photographer photographer = scene.Camera.SceneObject.AddComponent<Photographer>();
        Texture2D picture = scene.Take("shadow");
        if (!isStill)
        {
            // The second way takes the picture from a running frame, captured by the routine at
            // its end.
            scene.Host.Step();
            picture = photographer.Picture!;
        }
        // The sun shines to the right and away from the viewer.
        Assert.True(Brightness(0.75f, 0.6f) < Brightness(-1.5f, 0) - 40);
        // The side towards the sun may be at most 10 levels darker than open ground, while the
        // shadow has to be more than 40 darker.
        Assert.True(Brightness(-0.75f, -0.6f) > Brightness(-1.5f, 0) - 10);

        int Brightness(float x, float z)
        {
            Vector3 at = scene.Camera.WorldToScreen(new(x, 0, z));
            return picture.At(at.X, at.Y).G;
        }
    }

    sealed class Photographer : SceneComponent
    {
        public Texture2D? Picture { get; private set; }

        protected override void OnUpdate() => StartRoutine(Take());

        System.Collections.IEnumerator Take()
        {
            // OnUpdate runs before the frame is drawn, so a capture without this wait would miss
            // it.
            yield return RoutineWait.EndOfFrame;
            Picture = Display.Capture();
        }
    }
}
