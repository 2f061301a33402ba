/*
 * Runs short scripts of taps and writes against one page of toggles and compares two strings at
 * the end: what the Changed callbacks reported, in order, and which toggles are on. Each case
 * builds its own scene, so none sees the state another left. The first toggle, a, is also checked
 * against its mark, which has to be active just when the toggle is on.
 */
namespace Engine.Tests;

public class ToggleTests
{
    // Steps: a letter taps, "+" and "-" write the value, "!" resets, "x" disables.
    static readonly Dictionary<string, (string Steps, string Reports, string On)> cases = new()
    {
        ["taps choose one of a group"] = ("b c", "a=False b=True b=False c=True", "c"),
        ["a tap keeps the chosen one"] = ("a", "", "a"),
        ["unless none is allowed"] = ("e e", "e=True e=False", "a"),
        ["code may switch it off"] = ("-a", "a=False", ""),
        ["writing the same reports nothing"] = ("+a -b", "", "a"),
        ["other groups are left alone"] = ("e b", "e=True a=False b=True", "be"),
        ["single ones switch by themselves"] = ("d b d", "d=True a=False b=True d=False", "b"),
        ["a disabled one ignores taps and code"] = ("xb b +b", "", "a"),
        ["reset always works"] = ("xa !a !b", "a=False", ""),
    };

    public static TheoryData<string> Cases => new(cases.Keys);

    [Theory]
    [MemberData(nameof(Cases))]
    public void Toggles(string name)
    {
        using var scene = new InterfaceScene();
        SceneObject view = scene.Show("""
            view page
              toggle a on group=one mark=mark
                sprite mark
              panel inner
                toggle b group=one
              toggle c group=one
              toggle d
              toggle e group=two
                + UIToggle allowsNone=true
            """);
        // Another view uses the same group name with its own toggle on. If groups reached across
        // views, f would switch a off, and the cases that end with a on would fail.
        scene.Show("view other\n  toggle f on group=one");
        var reports = new List<string>();
        UIToggle[] toggles = view.GetComponentsInChildren<UIToggle>();
        foreach (UIToggle toggle in toggles)
            toggle.Changed = () => reports.Add($"{UIToggle.Current!.Name}={toggle.Value}");
        // The last letter names the toggle and the first one the action, so b is a tap on b and +b
        // writes true to it.
        foreach (string step in cases[name].Steps.Split(' '))
            Take(Array.Find(toggles, toggle => toggle.Name == step[^1..])!, step);
        Assert.Equal((cases[name].Reports, cases[name].On),
            (string.Join(' ', reports), string.Concat(toggles.Where(toggle => toggle.Value).Select(toggle => toggle.Name))));
        Assert.Equal(toggles[0].Value, toggles[0].Mark!.IsActiveAndEnabled);
    }

    static void Take(UIToggle toggle, string step)
    {
        switch (step[0])
        {
            case '+' or '-': toggle.Value = step[0] == '+'; break;
            case '!': toggle.Reset(); break;
            case 'x': toggle.Enabled = false; break;
            default: toggle.SceneObject.Send("OnClick"); break;
        }
    }
}
