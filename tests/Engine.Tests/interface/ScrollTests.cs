/*
 * Checks a scroll view that holds a column of equal rows: moves by code, drags, the wheel, a
 * spring and a scroll bar. ShowRows builds the same page for each test, so the numbers follow from
 * the two constants: 100 rows are 4000 high and leave 3800 to scroll in a view of 200. How far the
 * list is scrolled is read as the negative ClipOffset.Y of its panel. Movement that takes time is
 * tested by running enough frames for it to come to rest.
 */
namespace Engine.Tests;

public class ScrollTests
{
    const int RowHeight = 40, ViewHeight = 200;

    static readonly Dictionary<string, (int Rows, Action<UIScrollView> Move, float Scrolled)> moves = new()
    {
        ["begins at the top"] = (100, view => view.ResetPosition(), 0),
        ["by way"] = (100, view => view.MoveRelative(new(0, 130, 0)), 130),
        ["to the end"] = (100, view => view.SetDragAmount(0, 1), 3800),
        ["to the middle"] = (100, view => view.SetDragAmount(0, 0.5f), 1900),
        ["back from beyond the end"] = (100, view => Pull(view, 5000), 3800),
        ["back from beyond the beginning"] = (100, view => Pull(view, -70), 0),
        ["short content stays"] = (3, view => Pull(view, 50), 0),
        ["never sideways"] = (100, view => view.SetDragAmount(1, 0), 0),
    };

    /// <summary>
    /// Half of 3800 gives 1900. Three rows are only 120 high and fit into the view, so there is
    /// nowhere to go.
    /// </summary>
    public static TheoryData<string> MoveCases => new(moves.Keys);

    [Theory]
    [MemberData(nameof(MoveCases))]
    public void Content_moves_and_the_window_stays(string name)
    {
        using var scene = new InterfaceScene();
        UIScrollView view = ShowRows(scene, moves[name].Rows);
        Vector3 start = view.Transform.LocalPosition;
        float moved = 0;
        // Notes the last offset reported, which must agree with the way the transform went.
        view.Panel!.ClipMoved = panel => moved = -panel.ClipOffset.Y;
        moves[name].Move(view);
        Vector3 way = view.Transform.LocalPosition - start;
        Assert.Equal((new Vector3(0, moves[name].Scrolled, 0), moves[name].Scrolled), (way, moved));
        // The transform and the clip offset move by the same amount in opposite directions, so the
        // visible window stays where it was.
        Assert.Equal(new Vector3(-150, -100, 0), view.Panel.WorldCorners[0]);
        // Scrolling moves the view and not its rows. The first row's middle is at 100 - 20 = 80,
        // the second one row lower.
        Assert.Equal(new Vector3(0, 80 - RowHeight, 0), view.Transform.GetChild(1).LocalPosition);
    }

    [Fact]
    public void Drags_glide_on_and_come_to_rest()
    {
        using var scene = new InterfaceScene();
        UIScrollView view = ShowRows(scene, 100);
        var heard = new List<string>();
        (view.DragStarted, view.DragFinished, view.StoppedMoving) = (() => heard.Add("start"), () => heard.Add("finish"), () => heard.Add("stop"));
        var place = new Vector2(640, 300);
        scene.Host.PointerDown(place);
        // Five moves of 20 add up to 100. The 3 sideways make the drag a little slanted, as a hand
        // would.
        for (int i = 0; i < 5; i++)
        {
            scene.Host.PointerMove(place += new Vector2(3, 20));
            scene.Host.Step();
        }
        scene.Host.PointerUp();
        // A frame without time delivers the release before the list can glide on, so exactly the
        // dragged 100 can be read.
        scene.Host.Step(0);
        float atRelease = -view.Panel!.ClipOffset.Y;
        for (int i = 0; i < 300; i++)
            scene.Host.Step();
        Assert.Equal(100, atRelease);
        // The list has to go on after the release, but not without end.
        Assert.InRange(-view.Panel.ClipOffset.Y, 150, 600);
        Assert.Equal("start finish stop", string.Join(' ', heard));
    }

    [Fact]
    public void The_wheel_scrolls_the_list_under_the_pointer()
    {
        using var scene = new InterfaceScene();
        UIScrollView view = ShowRows(scene, 100);
        scene.Host.PointerMove(new(640, 360));
        scene.Host.Wheel(-2);
        for (int i = 0; i < 300; i++)
            scene.Host.Step();
        Assert.InRange(-view.Panel!.ClipOffset.Y, 150, 250);
    }

    [Fact]
    public void A_list_whose_dragged_row_goes_can_be_scrolled_again()
    {
        using var scene = new InterfaceScene();
        UIScrollView view = ShowRows(scene, 100);
        scene.Host.PointerDown(new(640, 360));
        scene.Host.PointerMove(new(640, 390));
        scene.Host.Step();
        // Hides the pressed row in the middle of the drag. A hidden object isn't told of the
        // release, so the list has to end its drag without the row's help.
        Pointer.Current!.PressedObject!.SetActive(false);
        scene.Host.PointerUp();
        scene.Host.Step();
        float atRelease = -view.Panel!.ClipOffset.Y;
        scene.Host.PointerMove(new(640, 300));
        scene.Host.Wheel(-2);
        for (int i = 0; i < 300; i++)
            scene.Host.Step();
        // If the list still held itself dragged, the wheel would not get it this far.
        Assert.True(-view.Panel.ClipOffset.Y > atRelease + 100);
    }

    [Fact]
    public void A_spring_arrives_once()
    {
        using var scene = new InterfaceScene();
        UIScrollView view = ShowRows(scene, 100);
        int arrivals = 0;
        UIScrollSpring.Begin(view.SceneObject, new(0, 400, 0), 8).Finished = () => arrivals++;
        for (int i = 0; i < 120; i++)
            scene.Host.Step();
        // Rounded, because the spring only has to come close to 400; a spring that kept running
        // could report more than once.
        Assert.Equal((400, 1), (MathF.Round(-view.Panel!.ClipOffset.Y), arrivals));
    }

    [Fact]
    public void Bars_show_and_move_the_view()
    {
        using var scene = new InterfaceScene();
        UIScrollView view = ShowRows(scene, 100);
        UIScrollBar bar = view.VerticalBar!;
        view.SetDragAmount(0, 0.25f);
        scene.Host.Step();
        // The bar's size is the visible share of the content: 200 / 4000 = 0.05.
        Assert.Equal((0.25f, 0.05f), (bar.Value, bar.BarSize));
        bool hasStopped = false;
        view.StoppedMoving = () => hasStopped = true;
        // The other direction: setting the bar moves the view to half of 3800, and the view
        // reports that it has stopped.
        bar.Value = 0.5f;
        scene.Host.Step();
        Assert.Equal((1900, true), (-view.Panel!.ClipOffset.Y, hasStopped));
    }

    static void Pull(UIScrollView view, float way)
    {
        view.MoveRelative(new(0, way, 0));
        // The first call brings the content back without a frame, the second finds nothing left to
        // correct. Cases that use this must therefore pull beyond the bounds.
        Assert.True(view.RestrictWithinBounds(true));
        Assert.False(view.RestrictWithinBounds(true));
    }

    static UIScrollView ShowRows(InterfaceScene scene, int count)
    {
        SceneObject page = scene.Show($"""
            view page
              scroll list size=300x{ViewHeight} list=grid cell=300x{RowHeight}
                + UIScrollView verticalBar=bar
                sprite row off size=300x{RowHeight} hit
              scrollbar bar size=10x{ViewHeight} dir=v pos=160,0
            """);
        UIScrollView view = page.GetComponentInChildren<UIScrollView>()!;
        // The hidden row is only a pattern. It has to be fetched while it is the first and only
        // row.
        SceneObject row = view.Transform.GetChild(0).SceneObject;
        for (int i = 0; i < count; i++)
            LoomTools.AddChild(view.SceneObject, row);
        // Removed at once and before the frame, so that the copies begin at child 0 and the tests
        // can count on it.
        SceneObject.DestroyNow(row);
        scene.Host.Step();
        return view;
    }
}
