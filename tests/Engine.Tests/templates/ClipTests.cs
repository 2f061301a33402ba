/*
 * Checks how ClipPlayer moves a model through time: wrapping, speed, fading, layers, queues,
 * events and what switching off or hiding does. Each case is a small script. A_clip clones the
 * model, gives each word of the steps to Take, which calls the player or lets frames pass, and
 * then has Describe read the state back in the same notation as the expected words. Nothing moves
 * between the calls but by host.Step, so the results don't depend on the speed of the computer.
 * Two further tests treat the default clip and changes to the set of clips.
 */
using Engine;

namespace Engine.Tests;

public sealed class ClipTests : IDisposable
{
    /// <summary>
    /// The arm starts at x 1, turned by 90 and scaled by 2, so that a pose added to the authored
    /// one differs from one that replaces it. Half of swing gives 1 + 0.5 = 1.5, half of turn 90 +
    /// 20 = 110, and spot gives 2 * 1.5 = 3. Changing a number here changes the expected words of
    /// many cases.
    /// </summary>
    const string Model = """
        model thing : Listener
          group arm pos=1,0,0 rot=0,90,0 scale=2
          sprite light color=ffffff
          clip swing 1 once
            arm.pos.x 0:0 1:1
            event 0 Begin
            event 0.5 Half
            event 1 End
          clip turn 1 loop
            arm.rot.y 0:0 1:40
            event 0.25 Quarter
          clip rise 1 hold
            arm.pos.y 0:0 1:2
          clip back 2 pingpong
            arm.pos.x 0:0 2:2
            event 0.5 Half
          clip lift 1 loop
            arm.pos.x 0:4
          clip spot 0 once
            arm.scale 0:1.5
          clip dim 1 once
            light.alpha 0:1 1:0
            light.color 0:ff0000
            arm.active 0:1 0.5:0
        """;

    // Each word is a call; "~0.5" lets time pass. What stands behind the arrow is read then.
    static readonly Dictionary<string, (string Steps, string Expected)> cases = new()
    {
        ["offsets are added to the authored pose"] = ("play:swing ~0 ~0.5", "x1.5"),
        ["a turn is added too"] = ("play:turn ~0 ~0.5", "turn110"),
        ["a scale multiplies"] = ("play:spot ~0", "scale3"),
        ["once ends in its last pose and rewinds"] = ("play:swing ~0 ~1.5", "x2 stopped time0"),
        ["hold keeps playing"] = ("play:rise ~0 ~5", "y2 playing"),
        ["loop goes round"] = ("play:turn ~0 ~0.8 ~0.8", "turn114 playing"),
        ["pingpong comes back"] = ("play:back ~0 ~2 ~0.5", "x2.5"),
        ["from the end backwards"] = ("time:swing=1 speed:swing=-1 play:swing ~0 ~0.25", "x1.75"),
        ["backwards ends too and stands at its end"] = ("time:swing=1 speed:swing=-1 play:swing ~0 ~2", "x1 stopped time1"),
        ["playing again goes on"] = ("play:swing ~0 ~0.5 play:swing ~0.25", "x1.75"),
        ["stop begins anew"] = ("play:swing ~0 ~0.5 stop:swing play:swing ~0 ~0.1", "x1.1"),
        ["no length plays to the end of the frame"] = ("play:spot", "playing"),
        ["no length ends in the next one"] = ("play:spot ~0", "stopped"),
        ["an unknown one does nothing"] = ("play:ghost ~0", "stopped"),
        ["fading in"] = ("fade:lift=1 ~0 ~0.25", "x2"),
        ["fading over"] = ("play:swing ~0 ~0.5 fade:lift=1 ~0.25", "x2.5625"),
        ["the old one is stopped after the fade"] = ("play:rise ~0 ~1 fade:lift=0.5 ~0.5 ~0.1", "x5 y0 only:lift"),
        ["what a clip left behind goes with the next"] = ("play:swing ~0 ~1.5 play:rise ~0.1", "x1 y0.2"),
        ["a higher layer covers by its weight"] = ("layer:lift=1 weight:lift=0.5 play:swing ~0 ~0.5 blend:lift=0.5 ~0", "x3.25"),
        ["additive comes on top"] = ("add:lift layer:lift=50 play:swing ~0 ~0.5 blend:lift=1 ~0", "x5.5"),
        ["queued ones wait for the end"] = ("play:swing queue:lift ~0 ~0.9", "x1.9 only:swing"),
        ["queued ones start then"] = ("play:swing queue:lift ~0 ~1 ~0.1", "x5 only:lift"),
        ["a disabled player freezes"] = ("play:swing ~0 ~0.5 off ~0.4", "x1.5"),
        ["and goes on"] = ("play:swing ~0 ~0.5 off ~5 on ~0.25", "x1.75"),
        ["a hidden object starts anew"] = ("play:swing ~0 ~0.5 hide show ~0.1", "x1 stopped"),
        ["widgets take values"] = ("play:dim ~0 ~0.75", "alpha0.25 colorff000040 hidden"),
        ["an object is shown until its time has come"] = ("play:dim ~0 ~0.4", "shown"),
        ["scaled time stands still"] = ("play:swing ~0 ~0.5 pause ~3", "x1.5"),
        ["events wait for their frame"] = ("play:swing", "heard:"),
        ["the first event too"] = ("play:swing ~0 ~0.1", "heard:Begin"),
        ["events that one frame passes"] = ("play:swing ~0 ~0.1 ~5", "heard:Begin,Half,End"),
        ["events of each round"] = ("play:turn ~0 ~0.3 ~0.6 ~0.4", "heard:Quarter,Quarter"),
        ["events on the way back"] = ("play:back ~0 ~1 ~2 ~1", "heard:Half,Half"),
    };

    readonly EngineHost host = EngineHost.Headless();

    public static TheoryData<string> Cases => new(cases.Keys);

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The clips' events call these methods by name, private as they are. An event without its
    /// method here would be an error when the template is read.
    /// </summary>
    sealed class Listener : SceneComponent
    {
        public List<string> Heard { get; } = [];

        void Begin() => Heard.Add("Begin");

        void Half() => Heard.Add("Half");

        void End() => Heard.Add("End");

        void Quarter() => Heard.Add("Quarter");
    }

    [Theory, MemberData(nameof(Cases))]
    public void A_clip(string name)
    {
        // Each case gets a fresh copy, so that no time, weight or pose is left from another.
        SceneObject model = SceneObject.Clone(Templates.Read(Model));
        ClipPlayer player = model.GetComponent<ClipPlayer>()!;
        foreach (string step in cases[name].Steps.Split(' '))
            Take(step, player);
        // Several expected words are checked one after the other on the same state, without time
        // passing between them.
        foreach (string expected in cases[name].Expected.Split(' '))
            Assert.Equal(expected, Describe(expected, player));
        // Covers "play:ghost" too: playing an unknown clip must not be reported as an error.
        Assert.Empty(host.ErrorLines);
    }

    /// <summary>
    /// Splits a word into call, clip and value: "speed:swing=-1" becomes "speed", "swing" and -1.
    /// Missing parts become "" and 0.
    /// </summary>
    void Take(string step, ClipPlayer player)
    {
        string[] parts = step.Split(':', '=');
        string clip = parts.Length > 1 ? parts[1] : "";
        float value = parts.Length > 2 ? float.Parse(parts[2]) : 0;
        switch (parts[0])
        {
            case "play": player.Play(clip); break;
            case "stop": player.Stop(clip); break;
            // In "fading over" swing has come to 0.75 and still weighs 0.75, while lift weighs
            // 0.25 after a quarter of its second: 1 + 0.75 * 0.75 + 0.25 * 4 = 2.5625.
            case "fade": player.CrossFade(clip, value); break;
            // On a higher layer the weight covers what lies below: with 0.5 for lift the arm
            // stands at 1 + 0.5 * 0.5 + 0.5 * 4 = 3.25.
            case "blend": player.Blend(clip, value); break;
            case "queue": player.Queue(clip); break;
            case "time": player[clip]!.Time = value; break;
            case "speed": player[clip]!.Speed = value; break;
            case "layer": player[clip]!.Layer = (int)value; break;
            case "weight": player[clip]!.Weight = value; break;
            // An additive clip takes nothing from the others: 1 + 0.5 + 4 = 5.5 at full weight.
            case "add": player[clip]!.Blend = ClipBlend.Additive; break;
            // Switching off only freezes the clips, and "on" continues them where they stood.
            // Hiding the object, two cases below, stops them and brings the pose back to x 1.
            case "off": player.Enabled = false; break;
            case "on": player.Enabled = true; break;
            case "hide": player.SceneObject.SetActive(false); break;
            case "show": player.SceneObject.SetActive(true); break;
            // The scale belongs to the clock, not to the player; steps still run afterwards but
            // carry no scaled time.
            case "pause": Clock.Scale = 0; break;
            // Words such as "~0.5" contain neither ':' nor '=' and end up here, where the first
            // character is cut off. A misspelt call ends up here as well and fails in float.Parse
            // instead of passing unnoticed.
            default: Pass(float.Parse(step[1..])); break;
        }
    }

    /// <summary>Scaled time moves by at most a third of a second a frame.</summary>
    void Pass(float seconds)
    {
        // Cuts long times into frames: 0.75 becomes three steps of 0.25. One step follows in any
        // case, so "~0" is a frame in which no time passes.
        for (; seconds > 0.3f; seconds -= 0.25f)
            host.Step(0.25f);
        host.Step(seconds);
    }

    /// <summary>
    /// Reads the value that the expected word is about and writes it in the same form, so a failed
    /// comparison shows both values.
    /// </summary>
    static string Describe(string like, ClipPlayer player)
    {
        Transform arm = player.Transform.Find("arm")!;
        UISprite light = player.Transform.Find("light")!.GetComponent<UISprite>()!;
        // Cuts the value off to get the kind: "x2.5" gives "x" and "only:lift" gives "only". Of
        // "colorff000040" the rest is "colorff", which no case names, so colours are left to the
        // last branch.
        string kind = like.Split(':')[0].TrimEnd("0123456789.-".ToCharArray());
        return kind switch
        {
            "x" => $"x{MathF.Round(arm.LocalPosition.X, 4)}",
            "y" => $"y{MathF.Round(arm.LocalPosition.Y, 4)}",
            "turn" => $"turn{MathF.Round(arm.LocalEulerAngles.Y, 2)}",
            "scale" => $"scale{arm.LocalScale.Z}",
            "time" => $"time{player["swing"]!.Time}",
            "alpha" => $"alpha{MathF.Round(light.Alpha, 3)}",
            "shown" or "hidden" => arm.SceneObject.ActiveSelf ? "shown" : "hidden",
            "playing" or "stopped" => player.IsPlaying() ? "playing" : "stopped",
            "only" => "only:" + string.Join(',', player.States.Where(state => state.Enabled).Select(state => state.Name)),
            "heard" => "heard:" + string.Join(',', player.GetComponent<Listener>()!.Heard),
            _ => "color" + light.Color.ToHex(),
        };
    }

    [Fact]
    public void The_default_clip_starts_whenever_the_object_appears()
    {
        SceneObject model = SceneObject.Clone(Templates.Read("model a\n  clip one 1 loop default\n  clip two 1 loop"));
        ClipPlayer player = model.GetComponent<ClipPlayer>()!;
        // No step has been made yet: the default clip has to play as soon as the clone is there.
        Assert.True(player.IsPlaying("one"));
        player.Stop();
        player.Enabled = false;
        player.Enabled = true;
        // Switching the component off and on is not an appearance of the object, so a stopped
        // player stays stopped.
        Assert.False(player.IsPlaying());
        // Changing the default starts nothing by itself; it counts from the next time the object
        // is shown.
        player.DefaultClip = player["two"]!.Clip;
        model.SetActive(false);
        model.SetActive(true);
        Assert.True(player.IsPlaying("two") && !player.IsPlaying("one"));
    }

    [Fact]
    public void Clips_can_be_added_and_removed_while_others_play()
    {
        ClipPlayer player = SceneObject.Clone(Templates.Read(Model)).GetComponent<ClipPlayer>()!;
        player.Play("swing");
        player.RemoveClip("turn");
        player.AddClip(new Clip("new", 1, ClipWrap.Loop));
        // The first frame passes no time, the second a quarter: swing has to be at 1 + 0.25,
        // undisturbed by the removal and the addition.
        host.Step(0);
        host.Step(0.25f);
        Assert.Equal(1.25f, player.Transform.Find("arm")!.LocalPosition.X);
        Assert.Null(player["turn"]);
        // Play returns whether it could start the clip, which shows that the added one is found by
        // name.
        Assert.True(player.Play("new"));
    }
}
