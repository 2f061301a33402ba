/*
 * Runs tweens in a headless engine and checks where they stand, whether they are still enabled and
 * how often they report their end. A_tween takes a case by name, clones a one-part template and
 * hands each word of the script to Take, which either calls the tween or steps the host. The two
 * facts cover what the scripts don't: Begin on a part already in use, and a TweenPlayer that
 * starts a group. Time passes only through host.Step, so the results are exact.
 */
using Engine;

namespace Engine.Tests;

public sealed class TweenTests : IDisposable
{
    // "~0.5" lets real time pass; numbers behind the arrow are the x that the tween gives from 0 to 10 in a second.
    static readonly Dictionary<string, (string Steps, float Place, bool IsEnabled, int Finishes)> cases = new()
    {
        ["moves"] = ("play ~0.25", 2.5f, true, 0),
        ["arrives, ends and tells so once"] = ("play ~2 ~1", 10, false, 1),
        ["goes on from where it stands"] = ("play ~0.5 stop ~1 play ~0.25", 7.5f, true, 0),
        ["turns round"] = ("play ~0.75 back ~0.25", 5, true, 0),
        ["tells once for each play"] = ("play ~2 play ~1 back ~2", 0, false, 3),
        ["toggles"] = ("toggle ~0.75 toggle ~0.25", 5, true, 0),
        ["waits for its delay"] = ("delay play ~0.25 ~0.5", 2.5f, true, 0),
        ["waits anew each time"] = ("delay play ~0.5 stop play ~0.5", 0, true, 0),
        ["without a duration the end is there at once"] = ("short play", 10, true, 0),
        ["and tells so in its own step"] = ("short play ~0", 10, false, 1),
        ["a reset leaves it enabled"] = ("play ~0.5 reset", 0, true, 0),
        ["a reset leaves it disabled"] = ("play ~2 reset ~1", 0, false, 1),
        ["blinks"] = ("play ~2 reset play ~0.25", 2.5f, true, 1),
        ["samples"] = ("sample ~1", 3, false, 0),
        ["loops"] = ("loop play ~0.75 ~0.5", 2.5f, true, 0),
        ["comes back"] = ("pingpong play ~0.75 ~0.5 ~0.25", 5, true, 0),
        ["follows real time"] = ("pause play ~0.25", 2.5f, true, 0),
        ["may be started again by its own handler"] = ("again play ~1 ~0.25", 7.5f, true, 1),
        ["may be destroyed by its own handler"] = ("destroy play ~1 ~1", 10, false, 1),
    };

    readonly EngineHost host = EngineHost.Headless();

    /// <summary>
    /// Only the names go to xUnit; the test looks up the rest by name. The table is filled through
    /// the indexer, so a repeated name would silently replace the earlier case.
    /// </summary>
    public static TheoryData<string> Cases => new(cases.Keys);

    /// <summary>
    /// xUnit builds a new instance for each case, so each one has its own host, released here.
    /// </summary>
    public void Dispose() => host.Dispose();

    [Theory, MemberData(nameof(Cases))]
    public void A_tween(string name)
    {
        PositionTween tween = SceneObject.Clone(Templates.Read("part a\n  tween move from=0,0 to=10,0 time=1")).GetComponent<PositionTween>()!;
        int finishes = 0;
        // Takes the Finished slot before the first step. Steps that need a handler of their own
        // use AddFinished, so this count goes on beside them.
        tween.Finished = () => finishes++;
        // For example "delay play ~0.25 ~0.5" lets 0.75 seconds pass, of which the delay takes
        // 0.5. The remaining 0.25 of a one-second way from 0 to 10 gives 2.5.
        foreach (string step in cases[name].Steps.Split(' '))
            Take(step, tween);
        Assert.Equal((cases[name].Place, cases[name].IsEnabled, cases[name].Finishes), (tween.Transform.LocalPosition.X, tween.Enabled, finishes));
        Assert.Empty(host.ErrorLines);
    }

    void Take(string step, PositionTween tween)
    {
        switch (step)
        {
            case "play": tween.Play(); break;
            case "back": tween.Play(false); break;
            case "toggle": tween.Toggle(); break;
            case "stop": tween.Enabled = false; break;
            case "reset": tween.ResetToBeginning(); break;
            case "sample": tween.Sample(0.3f, false); break;
            case "delay": tween.Delay = 0.5f; break;
            case "short": tween.Duration = 0; break;
            case "loop": tween.Loop = TweenLoop.Loop; break;
            case "pingpong": tween.Loop = TweenLoop.PingPong; break;
            case "pause": Clock.Scale = 0; break;
            case "again": tween.AddFinished(() => tween.Play(false), true); break;
            case "destroy": tween.AddFinished(() => SceneObject.DestroyNow(tween.SceneObject)); break;
            // Drops the "~" and reads the rest as seconds. A misspelt word also lands here and
            // fails in the parse.
            default: host.Step(float.Parse(step[1..])); break;
        }
    }

    [Fact]
    public void Begin_takes_the_present_value_and_forgets_the_last_use()
    {
        SceneObject box = SceneObject.Clone(Templates.Read("part a size=10x10 alpha=0.5 rot=0,0,350"));
        AlphaTween first = AlphaTween.Begin(box, 1, 1);
        first.Finished = () => Assert.Fail("belongs to the first use");
        host.Step(0.5f);
        // The first tween got halfway from 0.5 to 1, so this one starts at 0.75. Half of its 0.5
        // seconds later it stands at 0.375.
        AlphaTween second = AlphaTween.Begin(box, 0.5f, 0);
        Assert.Same(first, second);
        host.Step(0.25f);
        Assert.Equal(0.375f, box.GetComponent<UIWidget>()!.Alpha);
        RotationTween.Begin(box, 1, new(0, 0, 30));
        // Turns the short way through 360: from 350 to 30 is 40 degrees, and half of that ends at
        // 10, not 190. This step also carries the alpha tween past its end, where a handler kept
        // from the first use would run.
        host.Step(0.5f);
        Assert.Equal(10, box.Transform.LocalEulerAngles.Z, 0.01f);
    }

    [Fact]
    public void A_player_plays_a_group_and_tells_when_all_have_arrived()
    {
        SceneObject box = SceneObject.Clone(Templates.Read("""
            part a
              + TweenPlayer includeChildren=yes playsOnClick=yes group=1
              tween move to=10,0 group=1 time=1
              group b
                tween move to=10,0 group=1 time=2
                tween scale to=2 group=2
            """));
        int finishes = 0;
        box.GetComponent<TweenPlayer>()!.Finished = () => finishes++;
        box.Send("OnClick");
        host.Step(1);
        Assert.Equal(0, finishes);
        host.Step(1);
        // The child's move needs two seconds, so the player reports only now. The scale stays 1
        // because its tween is in group 2, which the player doesn't start.
        Assert.Equal((1, 10, 1), (finishes, box.Transform.GetChild(0).LocalPosition.X, box.Transform.GetChild(0).LocalScale.X));
    }
}
