/*
 * Checks rules that the message classes have to keep among themselves: which request an answer
 * belongs to, when a status confirms or ends an exchange, and how values read back or print. The
 * pairing test finds the messages by reflection, so a new class is covered without being listed,
 * while the other tests build single messages by hand.
 */
using com.stonecrow;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;

namespace Shared.Tests.model;

public class MessageTests
{
    // Everything else named FooAnswer answers FooRequest, and nothing else answers anything.
    private static readonly Dictionary<string, string> UnusualPairs = new()
    {
        ["DeviceQualityConfiguration"] = "ClientInfo",
        ["GeneralConfiguration"] = "ClientInfo",
        ["NoBattleServiceAvailableNotification"] = "JoinPvpPlayersRequest",
        ["TournamentMatchingMissedNotification"] = "JoinTournamentRequest",
        ["DailyUpdateNotification"] = "DailyDebugUpdateRequest",
        ["QuestFinishedAnswer"] = "QuestFinishRequest",
        ["WorldWarTurnInfoAnswer"] = "WorldWarTurnInfoConfirmation",
        ["CountryChatComplainAnswer"] = "CountryChatComplaintRequest",
        ["LanguageChatComplainAnswer"] = "LanguageChatComplaintRequest",
        ["NewsChatHistoryAnswer"] = "",
    };

    [Fact]
    public void EveryAnswerNamesItsRequest()
    {
        // Each concrete message needs a public constructor without parameters, or creating it
        // throws here.
        var messages = typeof(Message).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Message)) && !type.IsAbstract)
            .Select(type => (Message)Activator.CreateInstance(type)!)
            .ToList();
        // ToDictionary throws on a duplicate key, so this also proves that no two messages share a
        // type number.
        var names = messages.ToDictionary(message => message.Type, message => message.GetType().Name);

        Assert.All(messages.OfType<OutgoingMessage>(), answer =>
        {
            var name = answer.GetType().Name;
            // The table wins over the rule by name. Without an entry the six letters of "Answer"
            // are cut off, so LoginAnswer has to answer LoginRequest.
            var expected = UnusualPairs.GetValueOrDefault(name) ?? (name.EndsWith("Answer") ? name[..^6] + "Request" : "");
            // A RequestType of -1 means that nothing is answered; any other number must belong to
            // a message, or the lookup throws.
            Assert.Equal(expected, answer.RequestType == -1 ? "" : names[answer.RequestType]);
        });
    }

    [Theory]
    [InlineData(-128, true)]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void OnlyPositiveStatusesRefuse(sbyte status, bool confirmed) =>
        Assert.Equal(confirmed, new LoginAnswer { Status = status }.Confirm);

    /// <summary>
    /// Status works in opposite ways here: 1 keeps the exchange open for ResetAccountAnswer but
    /// ends it for SessionRestoreAnswer.
    /// </summary>
    [Fact]
    public void SomeMessagesEndTheirExchange()
    {
        Assert.True(new GoToRelogin().Terminal);
        Assert.True(new ResetAccountAnswer().Terminal);
        Assert.False(new ResetAccountAnswer { Status = 1 }.Terminal);
        Assert.True(new SessionRestoreAnswer { Status = 1 }.Terminal);
        Assert.False(new SessionRestoreAnswer { Status = -1 }.Terminal);
        Assert.False(new Ping().Terminal);
    }

    /// <summary>
    /// A number without a name is shown as bare digits, as 7 is.
    /// </summary>
    [Theory]
    [InlineData(10, "LOGIN_REQUEST (10)")]
    [InlineData(5300, "BATTLE_AI_COMMAND_UNITS_MOVE (5300)")]
    [InlineData(7, "7")]
    public void TypesHaveNames(int type, string name) => Assert.Equal(name, MessageTypes.GetName(type));

    [Fact]
    public void GrantedBoostsAreShownByTheirCounts()
    {
        Assert.Equal("null", new AddBoosts().valuesToString());
        Assert.Equal("[7:3, 12:1]", new AddBoosts { Values = new() { [new() { Id = 7 }] = 3, [new() { Id = 12 }] = 1 } }.valuesToString());
    }

    [Fact]
    public void ABattleNeverResumesAtTickZero()
    {
        var start = new StartBattleNotification();
        Assert.Equal(-1, start.Tick);

        // Setting 5 first matters: the -1 below then can't be left over from the start, it must
        // come from setting 0.
        start.Tick = 5;
        start.Tick = 0;
        Assert.Equal(-1, start.Tick);
    }

    [Fact]
    public void ALongResultSurvivesWithoutItsShortForm()
    {
        // One character more than a short can count, 32768, which is why the short form stays
        // null.
        var text = new string('x', short.MaxValue + 1);
        var sent = new IdsCommonAnswer("mails", text);
        Assert.Null(sent.ShortResult);

        var read = new IdsCommonAnswer { LongResult = new LongString(text), ShortResult = null };
        Assert.Equal(text, read.Result);

        // Setting the short form must also replace the long text that was there before.
        read.ShortResult = "short";
        Assert.Equal("short", read.LongResult.Value);
    }
}
