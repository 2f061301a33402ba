/*
 * Checks what the server answers when players invite each other, rename themselves, chat, redeem
 * codes or hit a disk that can't be written. Besides ada, whom the base class provides, bob is
 * logged on for each test as account 2, so that there is somebody to invite. Most results are read
 * from the Status or Confirm of an answer; where a state must be prepared or inspected, the test
 * does so inside Turn.
 */
using System.IO;
using LocalServer;
using LocalServer.Accounts;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.billing;
using com.stonecrow.vyr.messages.chat.commonchat;
using com.stonecrow.vyr.messages.chat.privatechat;
using com.stonecrow.vyr.messages.configuration;
using com.stonecrow.vyr.messages.skirmish;
using com.stonecrow.vyr.messages.training;
using com.stonecrow.vyr.messages.worldwar2x2;

namespace Client.Tests.Networking;

public sealed class MatchServerTests : ServerTest
{
    private readonly LogonClient bob;

    public MatchServerTests()
    {
        // The base constructor has already run, so the server is up and ada holds account 1.
        bob = new LogonClient(server.Port, "bob");
        bob.LogOn();
    }

    /// <summary>
    /// The ID alone is enough to name him in an invitation. It is known only after his log-on.
    /// </summary>
    private PublicProfile Bob => new() { Id = bob.Configuration.CurrentProfile.Id };

    public override void Dispose()
    {
        bob.Dispose();
        base.Dispose();
    }

    [Fact]
    public void OnlyWhoMayIsInvitedAndAnIgnoredHostIsToldNo()
    {
        // Two new players fail the conditions of a skirmish and of a world war, but not those of a
        // training. The second training invitation fails because the first is still open.
        Assert.Equal(SkirmishBattleInviteAnswer.STATUS_DIFFERENT_LEAGUES,
            ada.Ask<SkirmishBattleInviteAnswer>(new SkirmishBattleInviteRequest { Profile = Bob }).Status);
        Assert.Equal(WorldWar2x2InviteAnswer.STATUS_RANK_TOO_LOW, ada.Ask<WorldWar2x2InviteAnswer>(new WorldWar2x2InviteRequest { Profile = Bob }).Status);
        Assert.True(InviteToTraining().Confirm);
        Assert.Equal(TrainingBattleInviteAnswer.STATUS_PROFILE_IS_ALREADY_TRAINING, InviteToTraining().Status);

        // The host's profile is taken from the invitation that bob received. Ignoring her also
        // refuses the open invitation; ada waits for that refusal, or the next status could still
        // be about the running training.
        Assert.True(bob.Ask<PrivateChatIgnoreAnswer>(new PrivateChatIgnoreRequest { Participant = bob.Receive<TrainingBattleInvite>().Profile }).Confirm);
        ada.Receive<TrainingBattleRefuse>();
        Assert.Equal(TrainingBattleInviteAnswer.STATUS_PROFILE_IS_IGNORING, InviteToTraining().Status);

        Turn(server, world => world.PlayerOf(2)!.Session.Connection!.Close());
        // The closed connection may not be noticed at once, so ada goes on inviting until the
        // status changes.
        Assert.True(TestClient.WaitUntil(() => InviteToTraining().Status == TrainingBattleInviteAnswer.STATUS_PROFILE_OFFLINE));
    }

    [Fact]
    public void ANameIsCheckedAndChangedOnceForFree()
    {
        (string Name, sbyte Status)[] tries =
        [
            ("Ada", ChangeNameAnswer.STATUS_NOT_VALID_LENGTH),
            ("[ff0000]Ada", ChangeNameAnswer.STATUS_NOT_VALID_CHAR_SYMBOLS),
            (bob.Configuration.CurrentProfile.Name, ChangeNameAnswer.STATUS_NOT_UNIQUE_NAME),
            ("An idiot", ChangeNameAnswer.STATUS_TO_SENSITIVEWORDS),
            ("\u3164\u3164\u3164\u3164", ChangeNameAnswer.STATUS_NOT_VALID_CHAR_SYMBOLS),
            ("Andre\u0301", ChangeNameAnswer.STATUS_NOT_VALID_CHAR_SYMBOLS),
            ("Ace \U0001F3AE", ChangeNameAnswer.STATUS_NOT_VALID_CHAR_SYMBOLS),
            ("Commander 3", 0),
            ("Duchess", ChangeNameAnswer.STATUS_NOT_ENOUGH_MONEY),
        ];
        // The order matters. The refused names must not use up the free change, which "Commander
        // 3" then takes, so that the valid "Duchess" fails for want of money.
        foreach (var (name, status) in tries)
            Assert.Equal(status, ada.Ask<ChangeNameAnswer>(new ChangeNameRequest { Name = name }).Status);
        // Asked of Names directly, which costs no change. Combining signs that belong to Hindi or
        // Thai spelling pass, while the loose accent after "Andre" above doesn't.
        Assert.All(["André O'Neill", "~Дмитрий_3~", "指挥官·李", "محمد علي", "राम सिंह", "ดีเลิศ", "ދިވެހި", "𠮷野家"], name => Assert.Equal(NameFault.None, Names.FaultOf(name)));
        using var cid = new LogonClient(server.Port, "cid");
        cid.LogOn();
        // The third player would collide with the "Commander 3" that ada now bears, so he is given
        // the next number.
        Assert.Equal("Commander 4", cid.Configuration.CurrentProfile.Name);
    }

    [Fact]
    public void ATimeOfAClockThatWasYearsAheadBlocksNothing()
    {
        const int Card = 101201;
        Turn(server, world =>
        {
            // The free change is marked as used, so that a card has to pay, and both the card's
            // last use and the chat ban lie three years ahead.
            var account = world.Accounts[1];
            (account.HasRenamed, account.UsedProducts[Card], account.ChatBan) = (true, World.Now.AddYears(3), World.Now.AddYears(3));
            world.Products.Give(account, Card, 2);
        });
        // A last use in the future doesn't hold back the first card. The second name is refused
        // although a card is left, as the first has just been used.
        Assert.True(ada.Ask<ChangeNameAnswer>(new ChangeNameRequest { Name = "Duchess" }).Confirm);
        Assert.Equal(ChangeNameAnswer.STATUS_COULD_NOT_BE_CHANGED, ada.Ask<ChangeNameAnswer>(new ChangeNameRequest { Name = "Princess" }).Status);
        Assert.True(ada.Ask<CommonChatPostAnswer>(new CommonChatPostRequest { Text = "Hello" }).Confirm);
    }

    [Fact]
    public void ACodePaysOnce()
    {
        var first = ada.Ask<RedeemCodeAnswer>(new RedeemCodeRequest { Code = "welcome" });
        Assert.True(first.Success);
        // Writing the code in capitals doesn't make it pay again.
        Assert.False(ada.Ask<RedeemCodeAnswer>(new RedeemCodeRequest { Code = "WELCOME" }).Success);
        Assert.False(ada.Ask<RedeemCodeAnswer>(new RedeemCodeRequest { Code = "unknown" }).Success);
        // The gold at log-on plus one payment, so a second payment would show here as well.
        Turn(server, world => Assert.Equal(ada.Configuration.Gold + first.Goods.GiveGold, world.Accounts[1].Gold));
    }

    /// <summary>A folder in the place of a file stops the writing there, as a full disk would.</summary>
    [Fact]
    public void WhoeverWaitsForWhatCannotBeSavedIsTold()
    {
        // Blocks the journal, the counters and ada's account, each at the name with ".next" added.
        foreach (string file in new[] { "journal", "counters/1.json", "accounts/1.json" })
            Directory.CreateDirectory(Path.Combine(folder, file + ".next"));
        // An invitation still goes through; it is bob's acceptance that needs something saved. Ada
        // must then hear that there is no battle, rather than wait for one.
        Assert.True(InviteToTraining().Confirm);
        bob.Connection.Network.SendMessageAsync(new TrainingBattleConfirmRequest { Confirm = true });
        ada.Receive<NoBattleServiceAvailableNotification>();

        // The same holds for a purchase: the crate is answered with an error status instead of
        // silence.
        Assert.Equal(CrateNotificationMessage.STATUS_UNEXPECTED,
            ada.Ask<CrateNotificationMessage>(new CrateRequest { CrateType = LotteryItem.TYPE_CRATE_GREEN }).Status);
    }

    private TrainingBattleInviteAnswer InviteToTraining() =>
        ada.Ask<TrainingBattleInviteAnswer>(new TrainingBattleInviteRequest { Profile = Bob, MissionType = -1 });
}
