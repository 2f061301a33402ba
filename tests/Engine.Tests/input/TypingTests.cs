/*
 * Checks how a TypingSession takes text and keys from the host, how it ends, and what it keeps
 * from the game's Input. Each case acts on a fresh session holding "name", runs a frame and
 * compares the text and the three state flags. Separate tests cover copying and the keys that are
 * held while a session opens or closes.
 */
namespace Engine.Tests;

public class TypingTests
{
    /// <summary>
    /// Act runs before the frame, so its events are handled together and in order: after "!" and
    /// Enter, the "?" is dropped. A pasted line break turns into a blank here, and Control with Alt
    /// is no shortcut, so X cuts nothing.
    /// </summary>
    static readonly Dictionary<string, (Action<EngineHost, TypingSession> Act, string Text, bool IsActive, bool IsDone, bool IsCancelled)> cases = new()
    {
        ["typing"] = ((host, _) => host.TypeText("!"), "name!", true, false, false),
        ["enter"] = ((host, _) => { host.TypeText("!"); host.KeyDown(KeyCode.Enter); host.TypeText("?"); }, "name!", false, true, false),
        ["escape"] = ((host, _) => host.KeyDown(KeyCode.Escape), "name", false, false, true),
        ["closed"] = ((_, session) => session.Close(), "name", false, false, true),
        ["another one"] = ((_, _) => TypingSession.Open("other"), "name", false, false, true),
        ["a text field takes the keys"] = ((_, _) => SceneObject.FindFirst<UITextField>()!.IsSelected = true, "name", false, false, true),
        ["a press elsewhere changes nothing"] =
            ((host, _) => { host.PointerDown(new(10, 600)); host.PointerUp(); host.TypeText("!"); }, "name!", true, false, false),
        ["written by the game"] = ((host, session) => { session.Text = "Bo"; host.TypeText("b"); }, "Bob", true, false, false),
        ["pasted"] = ((host, _) => { host.Platform.Clipboard = "\nof arc"; host.KeyDown(KeyCode.Control); host.KeyDown(KeyCode.V); },
            "name of arc", true, false, false),
        ["AltGr writes letters"] = ((host, _) => { host.KeyDown(KeyCode.Control); host.KeyDown(KeyCode.Alt); host.KeyDown(KeyCode.X); host.TypeText("#"); },
            "name#", true, false, false),
    };

    public static TheoryData<string> Cases => new(cases.Keys);

    [Theory]
    [MemberData(nameof(Cases))]
    public void A_session_ends_by_enter_or_escape(string name)
    {
        using var scene = new InterfaceScene();
        // The case "a text field takes the keys" looks this field up and selects it; the others
        // don't need it.
        scene.Show("view page\n  input field");
        TypingSession session = TypingSession.Open("name");
        cases[name].Act(scene.Host, session);
        scene.Host.Step();
        Assert.Equal((cases[name].Text, cases[name].IsActive, cases[name].IsDone, cases[name].IsCancelled),
            (session.Text, session.IsActive, session.IsDone, session.IsCancelled));
        scene.Host.Step();
        // The object behind the typing lives only as long as a session is open. In "another one"
        // the first session is cancelled, but the second still holds such an object.
        Assert.Equal(session.IsActive || name == "another one", SceneObject.Find("typing (copy)") != null);
    }

    [Theory]
    [InlineData(false, "key")]
    [InlineData(true, "")]
    public void Passwords_are_not_copied(bool isPassword, string copied)
    {
        using var scene = new InterfaceScene();
        TypingSession.Open("key", password: isPassword);
        scene.Host.KeyDown(KeyCode.Control);
        // Nothing was selected, and yet the whole text is copied, unless it is a password.
        scene.Host.KeyDown(KeyCode.C);
        scene.Host.Step();
        Assert.Equal(copied, scene.Host.Platform.Clipboard);
    }

    [Fact]
    public void Keys_belong_to_the_text()
    {
        using var scene = new InterfaceScene();
        EngineHost host = scene.Host;
        host.KeyDown(KeyCode.W);
        host.Step();
        TypingSession session = TypingSession.Open("", multiline: true);
        // Opening the session hides the held W at once, without a frame in between.
        Assert.False(Input.KeyHeld(KeyCode.W) || Input.KeyDown(KeyCode.W));
        host.KeyUp(KeyCode.W);
        host.KeyDown(KeyCode.Escape);
        host.Step();
        // Escape closes the session in this frame, but the game must not take the same press as
        // its own, nor see the release of W.
        Assert.False(session.IsActive || Input.KeyDown(KeyCode.Escape) || Input.KeyUp(KeyCode.W));
        // Without a release in between this is a repeat of the held key, so it stays hidden
        // although the session is over.
        host.KeyDown(KeyCode.Escape);
        host.Step();
        Assert.False(Input.KeyDown(KeyCode.Escape));
        host.KeyUp(KeyCode.Escape);
        // Released and pressed anew, the key belongs to the game again.
        host.KeyDown(KeyCode.Escape);
        host.Step();
        Assert.True(Input.KeyDown(KeyCode.Escape));
    }
}
