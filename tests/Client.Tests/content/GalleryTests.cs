/*
 * Opens the gallery in a headless engine and shows templates through its rows, once by a real
 * pointer click and then by switching the toggles directly. The constructor opens the gallery and
 * makes one step before each test, and Dispose ends the engine after it.
 */
using System.Numerics;
using Engine;

namespace Client.Tests.content;

[Collection("engine")]
public sealed class GalleryTests : IDisposable
{
    private readonly EngineHost host;

    public GalleryTests()
    {
        System.Reflection.Assembly.Load("Client");
        host = EngineHost.Headless();
        Gallery.Open();
        host.Step();
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_click_on_a_row_shows_its_template()
    {
        UIToggle row = Rows.First(row => row.GetComponentInChildren<UILabel>()!.Text == "Bomber");
        // Picks the camera whose event mask has the bit of the row's layer; Single fails if there
        // are several.
        Camera camera = Camera.All.Single(camera => (camera.EventMask >> row.SceneObject.Layer & 1) != 0);
        var place = camera.WorldToScreen(row.Transform.Position);
        Assert.Null(SceneObject.Find("conf_bomber (copy)"));
        host.PointerDown(new(place.X, place.Y));
        // Press and release each get a step of their own, so that the engine meets them one after
        // the other.
        host.Step();
        host.PointerUp();
        host.Step();
        Assert.NotNull(SceneObject.Find("conf_bomber (copy)"));
    }

    [Fact]
    public void Every_listed_model_and_effect_can_be_shown()
    {
        // Pages and their parts have these icons; many of them need a running game.
        foreach (var row in Rows.Where(row => !row.Transform.Find("icon")!.GetComponent<UISprite>()!.SpriteName.StartsWith("ico_info_")))
        {
            row.Value = true;
            host.Step();
            host.Step();
        }
        Assert.Equal([], host.ErrorLines);
    }

    private static UIToggle[] Rows => SceneObject.Find("gallery (copy)")!.GetComponentsInChildren<UIToggle>();
}
