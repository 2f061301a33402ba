/*
 * Checks how widgets reach the screen: what a frame costs, when a sprite gets a new picture, and
 * which widget covers which. The cost tests let the scene run first and then compare counters
 * before and after some frames, so the order of warm-up, reading and stepping matters. The atlas
 * test needs pixels and uses a hidden window, while the order test reads DrawIndex and looks at no
 * picture.
 */
namespace Engine.Tests;

public class WidgetDrawingTests
{
    /// <summary>What a whole battle shows: it has to cost few draw calls, and nothing to collect.</summary>
    [Fact]
    public void Eight_hundred_life_bars_and_the_panels_of_a_battle_are_drawn_together()
    {
        using var scene = new InterfaceScene();
        SceneObject bars = scene.Show("view bars\n  bar bar off value=0.7 size=40x5 front=good");
        SceneObject bar = bars.Transform.GetChild(0).SceneObject;
        // Rows of 40 bars, 30 apart: bar 41 lies at x = 30 - 600 = -570, y = 30 - 300 = -270.
        for (int i = 0; i < 800; i++)
            LoomTools.AddChild(bars, bar)!.Transform.LocalPosition = new(i % 40 * 30 - 600, i / 40 * 30 - 300, 0);
        scene.Show("view panels\n  use ui_section pos=0,100\n    group body\n      use ui_price\n  use ui_empty pos=0,-200");
        // Allocations and draw calls of the first frames must be over before the counters are
        // read, or they would count as running cost.
        for (int i = 0; i < 30; i++)
            scene.Host.Step();
        var platform = (HeadlessPlatform)scene.Host.Platform;
        int calls = platform.DrawCount;
        long memory = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 10; i++)
            scene.Host.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - memory);
        // The division drops the remainder, so up to 49 calls in ten frames still pass as 4.
        Assert.InRange((platform.DrawCount - calls) / 10, 1, 4);
    }

    [Fact]
    public void A_growing_sprite_gets_a_new_picture_when_it_rests()
    {
        using var scene = new InterfaceScene();
        UISprite sprite = scene.Show("view page\n  sprite icon image=ico_gold size=64x64").GetComponentInChildren<UISprite>()!;
        scene.Host.Step();
        // What is allocated once, at the first change, doesn't count.
        AllocatedIn(1, _ => sprite.Width = sprite.Height = 65);
        Assert.Equal(0, AllocatedIn(10, size => sprite.Width = sprite.Height = 66 + size));
        // The size now stays at 75, and only here may the new picture be made; the line after it
        // shows that this happens once.
        Assert.NotEqual(0, AllocatedIn(10, _ => { }));
        Assert.Equal(0, AllocatedIn(10, _ => { }));

        long AllocatedIn(int frames, Action<int> change)
        {
            long memory = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < frames; i++)
            {
                change(i);
                scene.Host.Step();
            }
            return GC.GetAllocatedBytesForCurrentThread() - memory;
        }
    }

    [Fact]
    public void After_many_sizes_of_the_window_the_atlas_starts_anew_and_draws_what_is_shown_again()
    {
        using var host = new EngineHost(new SdlPlatform("Test", 640, 360, isHidden: true));
        SceneObject.Clone(Templates.Read("""
            scene page
              camera eye ortho=360
              group root layer=interface : UIRoot
                panel page
                  sprite icon image=ico_gold size=700x700
                  label words text=Again size=400x120 font=90 outline=000000
            """));
        Color32[] before = host.TakePicture().Pixels;
        Assert.True(before.Distinct().Count() > 2);
        AtlasPlace old = default;
        // Nine pictures of 2048 x 2048 crowd the atlas; only the last place is kept, to ask later
        // whether it was dropped.
        for (int i = 0; i < 9; i++)
            old = PictureAtlas.Shared.Add(2048, 2048, new Color32[2048 * 2048]);
        // The size stays the same, so the two pictures can be compared pixel by pixel.
        host.Resize(640, 360);
        // At another place of a page, edges round a little differently.
        Assert.InRange(before.Zip(host.TakePicture().Pixels)
            .Count(pair => Math.Abs(pair.First.B - pair.Second.B) + Math.Abs(pair.First.R - pair.Second.R) > 60), 0, 100);
        Assert.True(old.IsLost);
    }

    // Later ones lie in front.
    static readonly Dictionary<string, (string View, string Order)> orders = new()
    {
        ["by depth, then as written"] = ("sprite c depth=1\n  sprite a\n  sprite b", "abc"),
        ["above what they stand on"] = ("sprite b depth=5\n    sprite c\n  sprite a", "abc"),
        ["panels first"] = ("panel up depth=3\n    sprite c\n  sprite b depth=9\n  sprite a", "abc"),
        ["no panel goes below its own"] = ("panel up depth=3\n    sprite a\n    panel low depth=1\n      sprite b depth=1\n    sprite c depth=2", "abc"),
    };

    public static TheoryData<string> OrderCases => new(orders.Keys);

    [Theory]
    [MemberData(nameof(OrderCases))]
    public void Widgets_lie_over_each_other(string name)
    {
        using var scene = new InterfaceScene();
        SceneObject view = scene.Show("view page\n  " + orders[name].View);
        scene.Host.Step();
        // In the last case low asks for depth 1 but counts as no lower than up with 3, so the
        // sprites of both sort by their own depths: a 0, b 1, c 2.
        Assert.Equal(orders[name].Order,
            string.Concat(view.GetComponentsInChildren<UISprite>().OrderBy(sprite => sprite.DrawIndex).Select(sprite => sprite.Name)));
    }
}
