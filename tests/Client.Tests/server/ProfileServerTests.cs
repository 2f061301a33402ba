/*
 * Checks through ada's connection what a commander may wear, learn and write about himself, and
 * how an account moves to its other commander. Requests go over the network as a client would send
 * them, while Turn changes or reads the world on the server's own loop and lets a failed assertion
 * there fail the test. Configurations are snapshots taken at logon, so a test logs on again before
 * it looks for changes there.
 */
using System.IO;
using System.Text.Json.Nodes;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle.descriptions;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.messages.tournament;
using LocalServer;

namespace Client.Tests.Networking;

/// <summary>What belongs to a commander, and the account's other one.</summary>
public sealed class ProfileServerTests : ServerTest
{
    private const int SecondAda = 50000001;

    [Fact]
    public void OnlyWhatIsOwnedCanBeWorn()
    {
        // Status 0 means worn and 1 refused. The name is sent empty, yet the lookup below finds
        // "ava_f1_03", so the server fills it in.
        sbyte PutOn(int head) => ada.Ask<SetAvatarAnswer>(new SetAvatarRequest { Avatar = new Avatar { Head = new AvatarElement(head, 0, "", 0, 0) } }).Status;
        // Gives the frame worn after the command, so a refusal shows as the old frame, 0 at first.
        int Frame(int frame) => (int)Command("SET_HEAD_FRAME", new() { ["headFrameId"] = frame })["headFrameId"]!;

        Assert.Equal((0, 1, 1, 0), (PutOn(102), PutOn(103), PutOn(201), Frame(301)));
        // Each product is 44000 plus the part that it opens: 44103 gives head 103. Head 202 stays
        // refused, although 201 is now owned.
        Turn(server, world => world.Products.Give(world.Accounts[1], "44103:1,44201:1,44301:1"));

        Assert.Equal((0, 1, 301), (PutOn(103), PutOn(202), Frame(301)));
        var others = ada.Ask<ProfileStatisticsAnswer>(new ProfileStatisticsRequest { Profile = new PublicProfile(1) }).Profile.Avatar;
        Assert.Equal((103, "ava_f1_03", 301), (others.Head.Id, others.Head.Name, others.HeadFrameId));
    }

    /// <summary>The second rank allows four points a skill. Whoever had six of one before that rule can still learn another.</summary>
    [Fact]
    public void SkillsCostPointsThatPromotionsBring()
    {
        // Takes the wanted total of a skill, not an addition: after 2 a request for 1 is a
        // lowering, even if the sum stays 4.
        sbyte Spend(params (int Skill, sbyte Points)[] totals) => ada.Ask<SkillPointsSpendAnswer>(
            new SkillPointsSpendRequest { Skills = new(totals.Select(total => KeyValuePair.Create(total.Skill, total.Points))) }).Status;

        Assert.Equal(SkillPointsSpendAnswer.STATUS_NOT_ENOUGH_SKILL_POINTS, Spend((SkillPointType.ID_CP, 1)));
        Turn(server, world => world.Accounts[1].Profile.RankIndex = 1);

        Assert.Equal(SkillPointsSpendAnswer.STATUS_SKILL_AT_MAXIMUM, Spend((SkillPointType.ID_CP, 5)));
        Assert.Equal(0, Spend((SkillPointType.ID_CP, 2), (SkillPointType.ID_RES_INIT, 2)));
        Assert.Equal(SkillPointsSpendAnswer.STATUS_SKILL_LOWING, Spend((SkillPointType.ID_CP, 1), (SkillPointType.ID_RES_INIT, 3)));
        var reset = ada.Ask<SkillPointsResetAnswer>(new SkillPointsResetRequest());
        // The second rank brought six points. The four spent come back, so six are free again.
        Assert.Equal((6, 0), (reset.Configuration.SkillPoints, reset.Configuration.Skills.Values.Sum(points => points)));

        // Written straight into the profile, because a request couldn't get there.
        Turn(server, world => (world.Accounts[1].Profile.RankIndex, world.Accounts[1].Profile.Skills[SkillPointType.ID_CP]) = (2, 6));
        Assert.Equal(SkillPointsSpendAnswer.STATUS_SKILL_AT_MAXIMUM, Spend((SkillPointType.ID_CP, 7)));
        // Repeating the six raises nothing and passes; only the other skill gains a point.
        Assert.Equal(0, Spend((SkillPointType.ID_CP, 6), (SkillPointType.ID_RES_INIT, 1)));
    }

    [Fact]
    public void TheOtherSideIsAnotherCommanderOfTheSameAccount()
    {
        Assert.Equal((SecondAda, Fraction.RESISTANCE_ID), (ada.Configuration.Secondary.Id, ada.Configuration.Secondary.Fraction.Id));
        sbyte Choose(int profile) => ada.Ask<ChooseProfileAnswer>(new ChooseProfileRequest { ChosenProfile = new PublicProfile(profile) }).Status;

        // A room that he holds lets him go. Whoever asks again after a cut is told the same.
        Command("ROOM_PVP_OPT", new() { ["module"] = 1, ["missionType"] = 0, ["missionId"] = -1, ["random"] = true });
        Assert.Equal((1, 0, 0), (Choose(SecondAda + 1), Choose(SecondAda), Choose(SecondAda)));
        Turn(server, world => world.Balances.Add(world.Accounts[1], LocalServer.Accounts.Balance.Credits, 7));
        ada.LogOn();
        // The two commanders have changed places. The 7 credits were added after the change and
        // went to the one now in use, on top of a new player's credits.
        Assert.Equal((SecondAda, 1, 7), (ada.Configuration.CurrentProfile.Id, ada.Configuration.Secondary.Id,
            ada.Configuration.CurrentProfile.Credits - server.World.Content.Profile.NewPlayer.Credits));
    }

    [Fact]
    public void ASignatureIsCutAndMasked()
    {
        Command("SET_SELF_SIGN", new() { ["content"] = "You moron " + new string('x', 100) });
        var sign = Command("GET_SELF_SIGN", new() { ["profileId"] = 1 });
        // The mask keeps the word's length, and the whole is cut to 60 characters: 10 in front and
        // 50 of the 100 x.
        Assert.Equal((1, "You ***** " + new string('x', 50)), ((int)sign["profileId"]!, (string)sign["selfSign"]!));
    }
}
