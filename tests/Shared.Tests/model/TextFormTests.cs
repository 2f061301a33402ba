/*
 * Pins the text that records give from ToString, which has to be readable, bounded in length and
 * free of secrets. One table compares whole strings for messages and entities. The other tests
 * feed in records that carry a secret, refer back to themselves or are extremely large, and check
 * only what must or must not appear.
 */
using com.stonecrow;
using com.stonecrow.common.logging;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.chat;
using com.stonecrow.vyr.entities.clan;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.clan;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.messages.profile;

namespace Shared.Tests.model;

public class TextFormTests
{
    /// <summary>
    /// The tail of a message whose two sequence numbers were not set: both read -1.
    /// </summary>
    private const string NoNumbers = ", serverSequenceNumber=-1, clientSequenceNumber=-1}";

    /// <summary>
    /// A record shows its own class first and then its bases, each with the fields it declares.
    /// Status 7 gets a name, while 6 has none and stays a bare number. Collections of clans and
    /// profiles shrink to identifiers, a missing collection shows its size as null, and only string
    /// parameters are quoted. An AuthCode becomes three asterisks.
    /// </summary>
    public static TheoryData<object, string> Texts => new()
    {
        {
            new TimeSyncAnswer { RequestId = 7, ServerTime = new DateTime(2024, 2, 3, 4, 5, 6, 78) },
            "TimeSyncAnswer{requestId=7, receiveTimestamp=0, sendTimestamp=0, serverTime=2024.02.03 04:05:06.078} Message{type=121" + NoNumbers
        },
        {
            new ClanExcludeAnswer { Status = 7 },
            "ClanExcludeAnswer{} ConfirmationMessage{status=STATUS_EXCEPTION (7)} Message{type=2013" + NoNumbers
        },
        {
            new ClanExcludeAnswer { Status = 6 },
            "ClanExcludeAnswer{} ConfirmationMessage{status=6} Message{type=2013" + NoNumbers
        },
        {
            new LogoutRequest { Reason = -4 },
            "LogoutRequest{reason=UserQuit} Message{type=90" + NoNumbers
        },
        {
            new ClanListAnswer { Clans = [new PublicClan { Id = 3 }, new PublicClan { Id = 8 }] },
            "ClanListAnswer{clans=[3, 8], page=0} ConfirmationMessage{status=STATUS_CONFIRMED (0)} Message{type=2032" + NoNumbers
        },
        {
            new ProfileChangeStateList(new() { [new PublicProfile(5)] = 1, [new PublicProfile(6)] = 0 }),
            "ProfileChangeStateList{changes=[5=1, 6=0]} Message{type=1065" + NoNumbers
        },
        {
            new ComplexBattleMessage(),
            "ComplexBattleMessage{tick=0, lastTick=0, time=0, messages.size=null} Message{type=5200" + NoNumbers
        },
        { new ClanAnnouncementUpdated("news", 3), "ClanAnnouncementUpdated{announcementId=3}" },
        { new CommunityLinks(CommunityLinks.VK, "a"), "CommunityLinks{linkType=3, link='a'}" },
        {
            new ClientEvent { Type = "start", Parameters = [new("a", "x", ClientEventPair.TYPE_STRING), new("b", "2", ClientEventPair.TYPE_INTEGER)] },
            "ClientEvent{type='start', parameters=[a='x', b=2]}"
        },
        { new ChatRoom { Id = 4 }, "ChatRoom{} Entity{id=4}" },
        { new Fraction { Id = 1, Name = "red" }, "Fraction{name='red'} Entity{id=1}" },
        {
            new SocialProfileExt { Type = 6, UserId = "u", Source = 2, AuthCode = "c0de" },
            "SocialProfileExt{userDisplayName='', userAvatarUrl=''} SocialProfile{type=Apple, userId='u', source=Cache, authCode=***}"
        },
    };

    [Theory]
    [MemberData(nameof(Texts))]
    public void ShowsTheClassItsValuesAndItsBases(object record, string text) => Assert.Equal(text, record.ToString());

    [Fact]
    public void ShowsNoSecret()
    {
        // The secret sits at different depths: in a property, in a nested identifier, under a
        // parameter key and inside JSON text. Parameters are otherwise printed with their values,
        // so hiding must depend on the key. A new record that carries a secret belongs in this
        // list.
        Assert.All(
            new object[]
            {
                new LoginRequest { Token = "s3cret" },
                new LoginAnswer { SessionId = "s3cret" },
                new ActivatePinRequest { Pin = "s3cret" },
                new ConsumePurchaseRequest { Receipt = "s3cret" },
                new LoginToBattleRequest { Identifier = new PlayerIdentifier(1, 2, "s3cret") },
                new Account { Token = "s3cret" },
                new EventMessage { Event = new ClientEvent { Parameters = new ClientEventPairList { { CEParamNameS.ClientToken, "s3cret" } } } },
                new ClientEventPairList { { CEParamNameS.SessionId, "s3cret" } },
                new ClientErrorMessage { MainSessionId = "s3cret" },
                new IdsCommonAnswer("LOGIN", "{\"mailSecret\":\"s3cret\"}"),
            },
            record => Assert.DoesNotContain("s3cret", record.ToString()));
    }

    [Fact]
    public void RecordsThatReferToEachOtherEndInTheirIdentifiers()
    {
        var leader = new PublicProfile(1) { Name = "ann" };
        // Leader and clan now refer to each other, so a plain recursive print would never end.
        leader.Clan = new PublicClan { Id = 2, Leader = leader };

        var text = new ProfileStatisticsRequest { Profile = leader }.ToString();

        Assert.Contains("profile=PublicProfile{name='ann'", text);
        // Below the profile, the clan is cut down to its identifier, which is where the cycle
        // stops.
        Assert.Contains("clan=PublicClan{id=2}", text);
    }

    [Fact]
    public void StaysShortWhateverThereIsToShow()
    {
        Message nested = new Ping();
        // Each round wraps the previous message in another one. At 100,000 levels, unlimited
        // recursion would exhaust the stack, which ends the test process instead of failing one
        // test.
        for (var i = 0; i < 100_000; i++)
        {
            nested = new MainMessageException { Request = nested };
        }
        Assert.InRange(nested.ToString().Length, 1, 20_000);

        // Printed in full, the list would take over ten million characters, so both the number of
        // items and the length of strings have to be limited.
        var list = Enumerable.Repeat(new CommunityLinks(1, new string('x', 1000)), 10_000).ToList();
        Assert.InRange(new RatingData<List<CommunityLinks>>(list, 1, 1).ToString().Length, 1, 20_000);
        // A text of 301 characters must already be shortened; the check leaves open where exactly
        // it is cut.
        Assert.DoesNotContain(new string('x', 301), new NewsChatPost(new string('x', 301), default).ToString());
    }
}
