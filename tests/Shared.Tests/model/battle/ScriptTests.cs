/*
 * Checks the timing and the reading of mission scripts. Parse turns each word of the short
 * notation into a command, and Play runs them tick by tick and returns each text with the tick at
 * which the listener heard it. The XML tests cover defaults, refused input and a quest that sends
 * a frozen script on to one of two sections.
 */
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;

namespace Shared.Tests.model.battle;

/// <summary>
/// The scripts are written in short: a letter is a command that says it, [1 and ]1 begin and end section 1, go1 jumps
/// there, loop and end2 enclose a loop with two repeats; +5 after a command is its delay, ! freezes the script.
/// </summary>
public class ScriptTests
{
    /// <summary>
    /// A section works like a call: after it the script goes on where it was, with the rest of its
    /// delay. In the case with a+100 the jump at tick 10 leaves 90 ticks, c runs at 11 and its
    /// delay ends at 16, so b comes at 106. A jump into a section that is already open is passed
    /// over. Two repeats make three runs, a0 a10 a20.
    /// </summary>
    [Theory]
    [InlineData("a b+50 c", "", "a0 b0 c50")]
    [InlineData("a! b", "", "a0")]
    [InlineData("a! b [1 c+5 d ]1", "10>1", "a0 c11 d16")]
    [InlineData("a! b [1 c ]1+-1 d", "10>1 20>1", "a0 c11 c21")]
    [InlineData("a go1 b! [1 c go2 d ]1 [2 e+3 ]2", "", "a0 c0 e0 d3 b3")]
    [InlineData("go1 a! [1 b+10 go1 c ]1", "", "b0 c10 a10")]
    [InlineData("a+100 b! [1 c+5 ]1", "10>1", "a0 c11 b106")]
    [InlineData("loop a+10 end2 b", "", "a0 a10 a20 b30")]
    [InlineData("a+30 b+30 c+60 d", "held", "a100 b100 c100 d120")]
    [InlineData("a ]1 b", "", "GAICommandMarkupEnd [1]: Trying to close markup id = 1 while id = -1 is opened.")]
    [InlineData("[1 ]1 [1", "", "GAICommandMarkup [2]: Duplicate markup id = 1.")]
    [InlineData("loop loop", "", "GAICommandLoopStart [1]: Loop starts again without previous loop end.")]
    [InlineData("a end0", "", "GAICommandLoopEnd [1]: Loop ends without previous loop start.")]
    [InlineData("a+-2", "", "GAICommandAddTestString [0]: Invalid delay = -2")]
    [InlineData("a go5", "", "There is no markup id = 5")]
    [InlineData("loop end0", "", "GAICommandLoopEnd [1]: The script never waits.")]
    public void CommandsRunInTheirTime(string script, string events, string expected)
    {
        // A failed comparison is recorded as well, but it isn't a StoneCrowGAIException, so the
        // case still fails and shows the difference.
        var fault = Record.Exception(() => Assert.Equal(expected, Play(script, events)));

        Assert.True(fault is null || (fault is StoneCrowGAIException && fault.Message == expected), fault?.Message);
    }

    [Fact]
    public void AttributesThatAreLeftOutKeepTheirDefaults()
    {
        var script = ScenarioXml.ParseScript(Commands("""
            <command xsi:type="GAICommandCounter" sideId="2" bu_un="3" />
            <command xsi:type="GAICommandUnitHideFromList" difficulty="-1"><typeIds><item>30</item><item>31</item></typeIds></command>
            """));

        var counter = Assert.IsType<GAICommandCounter>(script.Commands[0]);
        Assert.Equal((1, 0, 0, 2, 3), (counter.Enabled, counter.Delay, counter.Configuration, counter.SideId, counter.BuUn));
        Assert.Equal([30, 31], Assert.IsType<GAICommandUnitHideFromList>(script.Commands[1]).TypeIds);
        Assert.Empty(script.Buildings);
    }

    /// <summary>
    /// The second value must appear in the message. 128 is one more than a signed byte holds, buUn
    /// is refused because the attribute is spelled bu_un, and the last command is never closed.
    /// </summary>
    [Theory]
    [InlineData("<command sideId=\"1\" />", "xsi:type")]
    [InlineData("<command xsi:type=\"GAICommandDance\" />", "GAICommandDance")]
    [InlineData("<command xsi:type=\"GAICommandGold\" enabled=\"128\" />", "128")]
    [InlineData("<command xsi:type=\"GAICommandCounter\" buUn=\"1\" />", "buUn")]
    [InlineData("<command xsi:type=\"GAICommandGold\" gold=\"1\">", "line")]
    public void AScriptThatCantBeReadIsRefused(string command, string named) =>
        Assert.Contains(named, Assert.Throws<ContentException>(() => ScenarioXml.ParseScript(Commands(command))).Message);

    [Theory]
    [InlineData("mission=\"17\" amount=\"20\"", "met", Quest.STATE_COMPLETE)]
    [InlineData("mission=\"103\" goon=\"-20\"", "failed", Quest.STATE_FAILED)]
    [InlineData("mission=\"105\" amount=\"2\"", "", Quest.STATE_PROGRESS)]
    public void AQuestSendsTheScriptOn(string quest, string said, int state)
    {
        // The quest's delay of -1 freezes the script, so a section is reached only through the
        // quest's jump: gomarkup when it is met, gofail when it fails. Afterwards the script is
        // frozen again.
        var view = new Listener();
        var front = new Front(Commands($"""
            <command xsi:type="GAICommandCounter" sideId="1" id="1" bu_un="4" />
            <command xsi:type="GAICommandQuest" sideId="1" id="7" {quest} gomarkup="1" gofail="2" delay="-1" />
            <command xsi:type="GAICommandMarkup" sideId="1" id="1" />
            <command xsi:type="GAICommandAddTestString" sideId="1" text="met" />
            <command xsi:type="GAICommandMarkupEnd" sideId="1" id="1" />
            <command xsi:type="GAICommandMarkup" sideId="1" id="2" />
            <command xsi:type="GAICommandAddTestString" sideId="1" text="failed" />
            <command xsi:type="GAICommandMarkupEnd" sideId="1" id="2" />
            """));
        front.Battle.CommandAdd = view;

        front.Run(40);

        Assert.Equal(said, string.Join(' ', view.Said.Select(line => line.Text)));
        Assert.Equal(state, front.Battle.Alliances[0].Quests.Single().State);
        Assert.True(front.Battle.Info.Frozen);
    }

    private static string Commands(string commands) =>
        $"<gai xmlns:xsi=\"http://www.w3.org/2001/XMLSchema-instance\"><commands>{commands}</commands></gai>";

    private static string Play(string script, string events)
    {
        var battle = TestBattle.Create(change: battle => battle.Gai.Commands = script.Split(' ').Select(Parse).ToList());
        var view = new Listener();
        battle.CommandAdd = view;
        for (; battle.GlobalTick < 150; battle.GlobalTick++)
        {
            // Script time runs on while the side is inactive: commands due at 0, 30 and 60 all run
            // at tick 100, but d keeps its time, 120.
            battle.OwnSide.Active = events != "held" || battle.GlobalTick >= 100;
            GAIAct.process(battle, false);
            // Jumps come after the tick's processing, so 10>1 is first heard at tick 11.
            foreach (var jump in events.Split(' ').Where(text => text.StartsWith(battle.GlobalTick + ">")))
                GAIAct.goTo(battle, int.Parse(jump[(jump.IndexOf('>') + 1)..]), 1);
            view.Tick = battle.GlobalTick + 1;
        }

        return string.Join(' ', view.Said.Select(line => line.Text + line.Tick));
    }

    private static GAICommand Parse(string text)
    {
        var parts = text.TrimEnd('!').Split('+');
        // Strips the letters of the keywords as well as the brackets, so ]1 and go1 leave 1. A
        // plain text such as e may end up empty and gets id 0, but its Text is taken from
        // parts[0].
        var number = parts[0].TrimStart("loopendg[]".ToCharArray());
        var id = number.Length == 0 || !char.IsDigit(number[0]) ? 0 : int.Parse(number);
        GAICommand command = parts[0] switch
        {
            "loop" => new GAICommandLoopStart(),
            ['[', ..] => new GAICommandMarkup { Id = id },
            [']', ..] => new GAICommandMarkupEnd { Id = id },
            ['e', 'n', 'd', ..] => new GAICommandLoopEnd { Count = id },
            ['g', 'o', ..] => new GAICommandRandomJump { IdFrom = id, IdTo = id },
            _ => new GAICommandAddTestString { Text = parts[0] },
        };
        command.SideId = 1;
        command.Delay = text.EndsWith('!') ? -1 : parts.Length > 1 ? int.Parse(parts[1]) : 0;
        return command;
    }

    private sealed class Listener : CommandAdd
    {
        public int Tick { get; set; }

        public List<(string Text, int Tick)> Said { get; } = [];

        public override void addCommandAddTestString(int stringId, string text) => Said.Add((text, Tick));
    }
}
