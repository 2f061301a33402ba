/*
 * Draws interface widgets over a world and checks single pixels, named by colour. AddInterface
 * sets up a root as wide as the picture, so one unit of a template is one pixel, and positions
 * count from the middle at (160, 90) with y upwards. The last test looks at no pixels and only
 * adds up the area that pictures take in the atlas.
 */
namespace Engine.Tests;

public class WidgetPictureTests
{
    /// <summary>Models, texts and sprites of one window, cut by a list; the interface is as large as the picture.</summary>
    [Fact]
    public void Widgets_and_models_are_drawn_in_order_and_cut()
    {
        using var scene = new DrawnScene(new(0, 0, -10), Vector3.Zero);
        SceneObject root = AddInterface(scene);
        SceneObject.Clone(Templates.Read("""
            view page
              sprite back image=white size=200x100 color=ff0000
                mesh cube
                  box size=40,40,40 color=side
              sprite over image=white size=10x200 color=00ff00 depth=1
              sprite gray image=white size=20x20 pos=-80,0 color=00ff00 depth=1
              sprite faded image=white size=20x20 pos=80,30 color=0000ff alpha=0.5 depth=1
                sprite inner image=white size=10x10 color=ffffff
              scroll list size=40x40 pos=70,-20
                sprite cut image=white size=100x20 color=ffff00 pos=20,0
                mesh cube pos=0,20,0
                  box size=10,30,10 color=side
            """), root.Transform, false);
        UISprite gray = Array.Find(root.GetComponentsInChildren<UISprite>(), sprite => sprite.Name == "gray")!;
        // The sprite is green in the template, so equal channels at its place prove that its own
        // material was used.
        gray.Material = new Material(Shader.Find("Unlit/Transparent Gray")!);
        Texture2D picture = scene.Take("widgets");
        Assert.Equal("background", Name(picture.At(30, 90)));
        Assert.Equal("red", Name(picture.At(70, 60)));
        Assert.Equal("model", Name(picture.At(145, 100)));
        Assert.Equal("green", Name(picture.At(160, 100)));
        Assert.Equal("gray", Name(picture.At(80, 90)));
        // Half blue over red gives (127, 0, 128). The white sprite inside has no alpha of its own
        // but takes the 0.5 of its parent, so white over that gives (191, 128, 192).
        Assert.Equal(new Color32(127, 0, 128), picture.At(232, 112));
        Assert.Equal(new Color32(191, 128, 192), picture.At(240, 120));
        // The list spans x 210 to 250 and y 50 to 90: the yellow sprite shows at 245 but not at
        // 255, and the model at 88 but not at 93.
        Assert.Equal("yellow", Name(picture.At(245, 70)));
        Assert.Equal("red", Name(picture.At(255, 70)));
        Assert.Equal("model", Name(picture.At(230, 88)));
        Assert.Equal("red", Name(picture.At(230, 93)));
    }

    [Fact]
    public void A_list_is_cut_at_its_own_edges_after_the_window_has_grown()
    {
        using var scene = new DrawnScene(new(0, 0, -10), Vector3.Zero);
        SceneObject.Clone(Templates.Read("""
            view page
              scroll list size=100x40 pos=0,60
                sprite row image=white size=100x200 color=ffff00
            """), AddInterface(scene).Transform, false);
        scene.Host.Resize(DrawnScene.Width / 2, DrawnScene.Height / 2);
        scene.Host.Step();
        Assert.Equal("yellow", Name(scene.Take("list").At(80, 75)));
        scene.Host.Resize(DrawnScene.Width, DrawnScene.Height);
        scene.Host.Step();
        Texture2D picture = scene.Take("list-grown");
        // The list is 40 high around y = 90 + 60 = 150, so its edges are at 130 and 170, with
        // samples 3 pixels to either side.
        Assert.Equal(["background", "yellow", "yellow", "background"], new[] { 127, 133, 167, 173 }.Select(y => Name(picture.At(160, y))));
    }

    /// <summary>Pictures stay in the atlas for good, and code sizes some sprites freely.</summary>
    [Fact]
    public void A_sprite_of_ever_new_sizes_takes_few_pictures()
    {
        using var scene = new InterfaceScene();
        SpriteAtlas atlas = SpriteAtlas.Default;
        var places = Enumerable.Range(100, 400).Select(size => atlas.Draw(atlas["white"]!, size, size)).Distinct().ToList();
        Assert.True(places.Sum(place => place.UV.Width * place.Page.Width * place.UV.Height * place.Page.Height) < 2048 * 2048,
            $"{places.Count} pictures fill more than a page");
    }

    static SceneObject AddInterface(DrawnScene scene)
    {
        int layer = scene.Host.TemplateSystem.Layers.Find("interface")!.Value;
        // The world camera leaves the interface layer out, and the second one draws nothing else.
        // With its higher depth it comes later, and clearing depth alone keeps the world's colours
        // behind the widgets.
        scene.Camera.CullingMask = ~(1 << layer);
        var root = new SceneObject("root", typeof(UIRoot)) { Layer = layer };
        root.GetComponent<UIRoot>()!.ManualWidth = DrawnScene.Width;
        Camera front = LoomTools.AddChild<Camera>(root);
        (front.Orthographic, front.CullingMask, front.Near, front.Far, front.Clear, front.Depth) = (true, 1 << layer, -5000, 5000, CameraClear.Depth, 1);
        return root;
    }

    /// <summary>
    /// Exact colours are tried first, and what is neither one of them nor gray counts as the model,
    /// whose shading gives no fixed colour.
    /// </summary>
    static string Name(Color32 color) => color switch
    {
        { R: 255, G: 0, B: 0 } => "red",
        { R: 0, G: 255, B: 0 } => "green",
        { R: 255, G: 255, B: 0 } => "yellow",
        { R: 0, G: 0, B: 255 } => "background",
        _ when color.R == color.G && color.G == color.B => "gray",
        _ => "model",
    };
}
