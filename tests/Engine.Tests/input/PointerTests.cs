/*
 * Plays scripted mouse and finger input into a headless host and checks which notifications the
 * objects under it receive, and in what order. Take turns each step of a case into a host call
 * followed by a frame, while the handlers set by Listen write short words into one shared list.
 * That list, joined with blanks, must equal the expected line, so a missing, extra or misplaced
 * notification fails the case. The other two tests send the same kind of input to buttons, to
 * check highlighting and that dragging a list clicks nothing.
 */
namespace Engine.Tests;

/// <summary>
/// In the case "drag" the move to 8 is too short to report; the move to 20 then gives drag20, the
/// whole way since the press, and the move to 25 gives drag5.
/// </summary>
public class PointerTests
{
    // Steps with places to the right of the screen's middle: object a lies around 0, b around 200, elsewhere is the field.
    static readonly Dictionary<string, (string Steps, string Heard)> cases = new()
    {
        ["click"] = ("down:0 up", "a+ a- a:select a:click"),
        ["clicks on two objects"] = ("down:0 up down:200 up", "a+ a- a:select a:click a:leave b+ b- b:select b:click"),
        ["two clicks"] = ("down:0 up down:0 up down:0 up", "a+ a- a:select a:click a+ a- a:click a:double a+ a- a:click"),
        ["slow clicks"] = ("down:0 up wait down:0 up", "a+ a- a:select a:click a+ a- a:click"),
        ["a double click on what goes away"] =
            ("down:0 up hide down:0 move:100 up wait down:0 up", "a+ a- a:select a:click field+ field- field:select field:click"),
        ["a small way is still a click"] = ("down:0 move:8 up", "a+ a- a:select a:click"),
        ["drag"] = ("down:0 move:8 move:20 move:25 up", "a+ a:begin a:over a:drag20 a:drag5 a:out a:end a-"),
        ["released over another"] = ("down:0 move:200 up", "a+ a:begin b:over a:drag200 b:out a:end a- b:drop"),
        ["dragged over another"] = ("down:0 move:30 move:200 move:400 up",
            "a+ a:begin a:over a:drag30 a:out b:over a:drag170 b:out field:over a:drag200 field:out a:end a- field:drop"),
        ["there and back is no click"] = ("down:0 move:100 move:0 up", "a+ a:begin field:over a:drag100 field:out a:over a:drag-100 a:out a:end a-"),
        ["the field"] = ("down:-300 up wheel", "field+ field- field:select field:click field:scroll2"),
        ["finger"] = ("down:0:0 down:200:1 up:0 up:1", "a+ b+ a- a:select a:click b- a:leave b:select b:click"),
        ["right button"] = ("down:0:-2 move:200:-1 up:-2", "a+ a:begin b:over a:drag200 b:out a:end a- b:drop"),
        ["right clicks are none"] = ("down:0:-2 up:-2", "a+ a-"),
        ["cancelled"] = ("cancel down:0 up", "a+ a-"),
        ["pressed twice"] = ("down:0 down:200 up", "a+ a- b+ b- b:select b:click"),
        ["hidden while pressed"] = ("down:0 hide up", "a+"),
        ["deaf"] = ("deaf down:0 up down:-300 up", ""),
        ["deaf from the press on"] = ("down:0 deaf up", "a+ a-"),
    };

    public static TheoryData<string> Cases => new(cases.Keys);

    /// <summary>
    /// Hiding ends a gesture without a word: an object hidden while pressed hears no release. In "a
    /// double click on what goes away" the press right after the hiding is heard by nobody, not
    /// even the field, which answers only after the wait.
    /// </summary>
    [Theory]
    [MemberData(nameof(Cases))]
    public void Notifications(string name)
    {
        using var scene = new InterfaceScene();
        var heard = new List<string>();
        SceneObject view = scene.Show("view page\n  sprite a hit\n  sprite b hit pos=200,0");
        SceneObject a = view.Transform.GetChild(0).SceneObject;
        // Receives whatever hits neither sprite, so it gets a listener like the other two.
        Pointer.Fallback = new SceneObject("field");
        foreach (SceneObject target in new[] { a, view.Transform.GetChild(1).SceneObject, Pointer.Fallback })
            Listen(target, heard);
        scene.Host.Step();
        foreach (string step in cases[name].Steps.Split(' '))
            Take(scene.Host, a, step.Split(':'));
        Assert.Equal(cases[name].Heard, string.Join(' ', heard));
    }

    [Fact]
    public void The_mouse_highlights_what_it_could_click()
    {
        using var scene = new InterfaceScene();
        var heard = new List<string>();
        SceneObject view = scene.Show("view page\n  button a\n  button b pos=200,0");
        foreach (UIButton button in view.GetComponentsInChildren<UIButton>())
            PointerListener.Of(button.SceneObject).Hover = (target, isOver) => heard.Add(target.Name + (isOver ? '+' : '-'));
        // A button is left before the next one is entered, and the final touch by finger 0 adds
        // nothing to the list: fingers don't highlight.
        foreach (string step in "move:0 move:200 move:0 down:0 move:200 up move:400 down:0:0 up:0".Split(' '))
            Take(scene.Host, view, step.Split(':'));
        Assert.Equal("a+ a- b+ b- a+ a- b+ b-", string.Join(' ', heard));
        // The touch came last, so it decides the scheme, and once it is lifted no pointer is
        // current.
        Assert.Equal((PointerScheme.Touch, null), (Pointer.Scheme, Pointer.Current));
    }

    [Fact]
    public void Dragging_a_list_clicks_no_row()
    {
        using var scene = new InterfaceScene();
        int clicks = 0;
        UIScrollView list = scene.Show("view page\n  scroll list size=200x100 list=grid cell=200x40\n    button a size=200x40\n    button b size=200x40\n    button c size=200x40\n    button d size=200x40")
            .GetComponentInChildren<UIScrollView>()!;
        foreach (UIButton button in list.GetComponentsInChildren<UIButton>())
            button.Clicked = () => clicks++;
        scene.Host.Step();
        scene.Host.PointerDown(new(640, 360));
        scene.Host.Step();
        // The list follows the pointer by 25, so the release still lies over the row that was
        // pressed. Only the drag keeps it from being a click.
        scene.Host.PointerMove(new(640, 385));
        scene.Host.Step();
        // The clip window moves down while the content moves up, hence the minus sign.
        Assert.Equal((true, 25), (list.IsDragging, -list.Panel!.ClipOffset.Y));
        scene.Host.PointerUp();
        scene.Host.Step();
        Assert.Equal(0, clicks);
        // The same place without a move does click, which shows that the drag left nothing behind
        // that blocks later clicks.
        scene.Host.PointerDown(new(640, 360));
        scene.Host.PointerUp();
        scene.Host.Step();
        Assert.Equal(1, clicks);
    }

    /// <summary>
    /// Runs one step and then a frame, so two steps never share a frame. The target matters only to
    /// "hide" and "cancel".
    /// </summary>
    static void Take(EngineHost host, SceneObject target, string[] step)
    {
        // Without a third part the pointer is -1; the cases use -2 for the right button and 0 and
        // 1 for fingers.
        int id = step.Length > 2 ? int.Parse(step[2]) : -1;
        switch (step[0])
        {
            case "down": host.PointerDown(new(640 + int.Parse(step[1]), 360), id); break;
            case "move": host.PointerMove(new(640 + int.Parse(step[1]), 360), id); break;
            // A release has no place, so its id is the second part: "up:1" lifts finger 1.
            case "up": host.PointerUp(step.Length > 1 ? int.Parse(step[1]) : -1); break;
            case "wheel": host.Wheel(2); break;
            // A frame of length 1 is long enough that the next click doesn't count as the second
            // of a double click.
            case "wait": host.Step(1); break;
            case "hide": target.SetActive(false); break;
            case "deaf": Camera.Interface!.EventMask = 0; break;
            // Added with += so that the handler of Listen stays and still writes a+ and a-. A
            // plain assignment would silence both.
            case "cancel": PointerListener.Of(target).Press += (_, _) => Pointer.CancelClick(); break;
        }
        host.Step();
    }

    /// <summary>
    /// Assigns the handlers, replacing earlier ones, so it has to run before a "cancel" step adds
    /// its own.
    /// </summary>
    static void Listen(SceneObject target, List<string> heard)
    {
        PointerListener listener = PointerListener.Of(target);
        Action<SceneObject> Note(string what) => by => heard.Add($"{by.Name}:{what}");
        (listener.Click, listener.DoubleClick) = (Note("click"), Note("double"));
        (listener.DragStart, listener.DragEnd, listener.DragOver, listener.DragOut) = (Note("begin"), Note("end"), Note("over"), Note("out"));
        listener.Press = (by, isDown) => heard.Add(by.Name + (isDown ? '+' : '-'));
        listener.Select = (by, isSelected) => heard.Add($"{by.Name}:{(isSelected ? "select" : "leave")}");
        // Only the sideways part is written, as the steps never change the height.
        listener.Drag = (by, way) => heard.Add($"{by.Name}:drag{way.X}");
        listener.Scroll = (by, steps) => heard.Add($"{by.Name}:scroll{steps}");
        listener.Drop = (by, _) => heard.Add($"{by.Name}:drop");
    }
}
