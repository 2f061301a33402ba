/*
 * Checks which object the pointer finds when several lie over each other. One test goes through a
 * table of small interface templates and looks at the middle of the screen; the other stacks two
 * views and a camera with colliders. Both go through FindAt, which moves the pointer, steps the
 * host and reads Pointer.Hovered.
 */
namespace Engine.Tests;

public class HitTests
{
    // What the pointer finds in the middle of the screen, unless the template moves it there by scrolling or scaling.
    static readonly Dictionary<string, (string Template, string Hit)> cases = new()
    {
        ["later in the tree"] = ("sprite a hit\n  sprite b hit", "b"),
        ["a child over its parent"] = ("sprite a hit\n    sprite b hit", "b"),
        ["drawn above"] = ("sprite a hit depth=2\n  sprite b hit depth=1", "a"),
        ["a blocker lies behind all that is nearer"] = ("sprite a hit\n  sprite shade hit=100 depth=9", "a"),
        ["a panel within the page"] = ("panel inner depth=5\n    sprite a hit\n  sprite b hit depth=9", "a"),
        ["nearer than a panel within the page"] = ("panel inner depth=5\n    sprite a hit\n  sprite b hit=-1", "b"),
        ["a row of a list"] = ("sprite page hit=100\n  scroll list size=200x200\n    button row size=200x40", "row"),
        ["the list between its rows"] = ("sprite page hit=100\n  scroll list size=200x200\n    button row size=200x40 pos=0,80", "list"),
        ["a row that is cut off"] = ("sprite page hit=100\n  scroll list size=200x40 pos=0,100\n    button row size=200x40 pos=0,-100", "page"),
        ["a list in a list that is cut off"] =
            ("sprite page hit=100\n  scroll list size=200x40 pos=0,100\n    scroll other size=100x100 pos=0,-100\n      button row size=200x40", "page"),
        ["invisible ones are hit"] = ("sprite a hit\n  sprite b hit alpha=0", "b"),
        ["put away"] = ("sprite a hit\n  sprite b hit=100000", "a"),
        ["without size"] = ("sprite a hit\n  sprite b hit scale=0", "a"),
        ["inactive"] = ("sprite a hit\n  sprite b hit off", "a"),
        ["on a hidden layer"] = ("sprite a hit\n  sprite b hit layer=hidden", "a"),
        ["nothing there"] = ("sprite a hit pos=200,0", ""),
    };

    public static TheoryData<string> Cases => new(cases.Keys);

    [Theory]
    [MemberData(nameof(Cases))]
    public void The_top_one_is_hit(string name)
    {
        using var scene = new InterfaceScene();
        // The template goes in as content of the page, so its further lines carry their own
        // indent: two spaces make a sibling, four a child. In these cases a lower depth or hit
        // number lies nearer: hit=-1 beats a panel, and hit=100 lies behind the rest.
        scene.Show("view page\n  " + cases[name].Template);
        scene.Host.Step();
        Assert.Equal(cases[name].Hit, FindAt(scene, new(640, 360)));
    }

    [Fact]
    public void Views_and_cameras_lie_over_each_other()
    {
        using var scene = new InterfaceScene();
        // The hit numbers speak for the button, yet "ok" must win, because the depth of the views
        // decides first. For views the higher depth is on top, the reverse of sprites.
        SceneObject dialog = scene.Show("view dialog depth=10\n  sprite ok size=200x200 hit=500");
        scene.Show("view page depth=3\n  sprite button size=400x200 hit=-500");
        Camera eye = new SceneObject("eye").AddComponent<Camera>();
        (eye.Depth, eye.EventMask) = (-1, 1 << 1);
        eye.Transform.Position = new(0, 0, -10);
        // Both boxes lie on one line in front of the camera at z -10, so the ray must choose the
        // nearer, marker0.
        foreach (int z in new[] { 3, 0 })
            new SceneObject($"marker{z}", typeof(BoxCollider)).Transform.Position = new(5, 0, z);
        // The fallback must not show up as hovered: the last point below still gives an empty
        // name.
        Pointer.Fallback = new SceneObject("field");
        Vector3 marker = eye.WorldToScreen(new(5, 0, 0));
        // At 640 both sprites overlap. 800 is 160 from the middle, outside the 100 that "ok"
        // reaches and within the 200 of "button". The last two points are off the sprites.
        string[] found = [FindAt(scene, new(640, 360)), FindAt(scene, new(800, 360)), FindAt(scene, new(marker.X, marker.Y)), FindAt(scene, new(640, 20))];
        Assert.Equal(["ok", "button", "marker0", ""], found);
        // With the dialog gone, the same point has to find what lay beneath it.
        SceneObject.Destroy(dialog);
        Assert.Equal("button", FindAt(scene, new(640, 360)));
    }

    static string FindAt(InterfaceScene scene, Vector2 screen)
    {
        scene.Host.PointerMove(screen);
        // Hovered is brought up to date in the step, not by moving the pointer.
        scene.Host.Step();
        return Pointer.Hovered != null ? Pointer.Hovered.Name : "";
    }
}
