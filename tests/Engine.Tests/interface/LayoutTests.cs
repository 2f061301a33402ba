/*
 * Checks where anchors and layouts put their nodes, using template text as input and short strings
 * of rounded coordinates as results. Anchor cases are read before and after the window grows from
 * 720 to 1040 in height, which moves its top and bottom by 160 each. Layout cases share one set of
 * children with different sizes, one of them hidden, so that each case differs only in the layout
 * around them.
 */
namespace Engine.Tests;

public class LayoutTests
{
    // Left, bottom, right and top side, seen from the middle of the screen, before and after the window got another shape.
    static readonly Dictionary<string, (string Node, string Before, string After)> anchors = new()
    {
        ["corner"] = ("sprite it size=100x50 anchor=top-left pos=60,-35", "-630 300 -530 350", "-630 460 -530 510"),
        ["bottom"] = ("sprite it size=100x50 anchor=bottom pos=0,25", "-50 -360 50 -310", "-50 -520 50 -470"),
        ["stretched"] = ("sprite it stretch=10,20,30,40", "-630 -340 610 320", "-630 -500 610 480"),
        ["within another"] = ("group outer size=200x100 anchor=right pos=-100,0\n    sprite it stretch=5,5,5,5", "445 -45 635 45", "445 -45 635 45"),
        ["to the screen from a moved group"] =
            ("group outer pos=300,300\n    sprite it size=100x50 anchor=top-left to=screen pos=60,-35", "-630 300 -530 350", "-630 460 -530 510"),
        ["to a neighbour"] = ("sprite other size=40x40 anchor=top pos=0,-20\n  sprite it to=other stretch=-10,-10,-10,-10", "-30 310 30 370", "-30 470 30 530"),
        ["a region"] = ("scroll it size=300x200 anchor=bottom-left pos=150,100", "-640 -360 -340 -160", "-640 -520 -340 -320"),
        ["a growing text"] = ("label it text=Tank font=20 overflow=resizefreely anchor=top-right pivot=top-right pos=-10,-10",
            "582 326 630 350", "582 486 630 510"),
    };

    /// <summary>
    /// In "corner" the middle of the sprite is at -640 + 60 = -580 and 360 - 35 = 325, so its sides
    /// are -630, 300, -530 and 350. Stretch counts inwards from left, bottom, right and top;
    /// negative values, as in "to a neighbour", reach beyond the target.
    /// </summary>
    public static TheoryData<string> AnchorCases => new(anchors.Keys);

    [Theory]
    [MemberData(nameof(AnchorCases))]
    public void Anchors_follow_the_window(string name)
    {
        using var scene = new InterfaceScene();
        SceneObject view = scene.Show("view page\n  " + anchors[name].Node);
        scene.Host.Step();
        // Takes the last area of that name, as the case may wrap it in other nodes.
        UIArea area = view.GetComponentsInChildren<UIArea>().Last(area => area.Name == "it");
        string before = Describe(area);
        // The width stays the same, so nodes tied to the left or right side keep their x.
        scene.Host.Resize(1280, 1040);
        scene.Host.Step();
        Assert.Equal((anchors[name].Before, anchors[name].After), (before, Describe(area)));
    }

    [Fact]
    public void What_is_moved_stays_until_its_anchor_moves()
    {
        using var scene = new InterfaceScene();
        UIWidget widget = scene.Show("view page\n  sprite it size=100x50 anchor=top pos=0,-35").GetComponentInChildren<UISprite>()!;
        scene.Host.Step();
        // Lifts the sprite's middle from 325 to 425. The next frame must not pull it back, as the
        // window hasn't changed.
        widget.Transform.LocalPosition += new Vector3(0, 100, 0);
        scene.Host.Step();
        Assert.Equal("-50 400 50 450", Describe(widget));
        scene.Host.Resize(1280, 1040);
        scene.Host.Step();
        // The new window places it from the anchor again: 520 - 35 = 485, and the 100 added by
        // hand are gone.
        Assert.Equal("-50 460 50 510", Describe(widget));
    }

    static readonly Dictionary<string, (string Layout, string Places)> layouts = new()
    {
        ["grid"] = ("grid it cell=100x50 line=2", "a:0,0 b:100,0 d:0,-50"),
        ["grid down"] = ("grid it cell=100x50 line=2 dir=v", "a:0,0 b:0,-50 d:100,0"),
        ["grid with gaps"] = ("grid it cell=100x50 line=2 keep", "a:0,0 b:100,0 c:0,-50 d:100,-50"),
        ["grid around its place"] = ("grid it cell=100x50\n    + UIGrid pivot=center", "a:-100,0 b:0,0 d:100,0"),
        ["table"] = ("table it columns=2 padding=5,3", "a:29,-15 b:133,-15 d:55,-57"),
        ["table upwards"] = ("table it columns=1\n    + UITable growsUp=true", "a:24,12 b:18,35 d:50,70"),
        ["list of a scroll view"] = ("scroll it size=300x200 list=grid cell=100x50 line=2", "a:-50,75 b:50,75 d:-50,25"),
        ["table of a scroll view"] = ("scroll it size=300x200 list=table", "a:-126,88 b:-132,65 d:-100,30"),
    };

    /// <summary>
    /// Hidden children take no place, so in "grid" d follows b at once; with "keep" c has a cell of
    /// its own. In "table" the first column is as wide as d, 100 plus 5 on both sides, so b's
    /// middle is at 110 + 5 + 18 = 133.
    /// </summary>
    public static TheoryData<string> LayoutCases => new(layouts.Keys);

    [Theory]
    [MemberData(nameof(LayoutCases))]
    public void Children_find_their_places(string name)
    {
        using var scene = new InterfaceScene();
        // The group d is as large as its visible sprite; the large one is off and must not count.
        SceneObject view = scene.Show($"""
            view page
              {layouts[name].Layout}
                label a text=Tank font=20 overflow=resizefreely
                label b text=坦克 font=18 overflow=resizefreely
                label c off text=hidden
                group d
                  sprite shown size=100x48
                  sprite large off size=1000x1000
            """);
        scene.Host.Step();
        UILayout layout = view.GetComponentInChildren<UILayout>()!;
        // GetChildren gives the children that take part, in the order of the layout.
        Assert.Equal(layouts[name].Places,
            string.Join(' ', layout.GetChildren().Select(child => $"{child.Name}:{child.LocalPosition.X:0},{child.LocalPosition.Y:0}")));
    }

    [Fact]
    public void Layout_sorts_by_name_and_reports()
    {
        using var scene = new InterfaceScene();
        UIGrid grid = scene.Show("view page\n  grid it cell=10x10 sort=name\n    sprite b\n    sprite B\n    sprite a").GetComponentInChildren<UIGrid>()!;
        int reports = 0;
        grid.Repositioned = () => reports++;
        scene.Host.Step();
        scene.Host.Step();
        // Capitals come before small letters. The second frame finds nothing changed, so only one
        // report is made.
        Assert.Equal(("B a b", 1), (string.Join(' ', grid.GetChildren().Select(child => child.Name)), reports));
    }

    static string Describe(UIArea area)
    {
        // Corner 0 is the lower left one and corner 2 the upper right one.
        Vector3[] corners = area.WorldCorners;
        return $"{corners[0].X:0} {corners[0].Y:0} {corners[2].X:0} {corners[2].Y:0}";
    }
}
