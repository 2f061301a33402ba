/*
 * Checks talents, paid research and talent plans against the rules that the server keeps. Learn
 * and Use send what a client would send, and Ask looks into ada's profile, or changes it, in a
 * turn of the server's loop. Research takes time, so tests move its Finish to the present instead
 * of waiting, and log on again where the server settles things at logon. Two tests block the files
 * under the data folder to see what a player hears when nothing can be saved.
 */
using System.IO;
using System.Text.Json;
using System.Text.Json.Nodes;
using LocalServer;
using LocalServer.Accounts;
using LocalServer.Research;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;

namespace Client.Tests.Networking;

public sealed class ResearchServerTests : ServerTest
{
    // By kind, owner, line and stage: talents of the rifleman, the rocket trooper below him, the marine below both, and the Resistance's militia.
    private const int Rifleman = 103001, RocketTrooper = 104101, Marine = 100101, Militia = 113001;
    /// <summary>
    /// CheaperRiflemen costs 150 of the 2000 credits that ada starts with and must be done before
    /// FasterRiflemen. Silo costs 1500.
    /// </summary>
    private const int CheaperRiflemen = 103011, FasterRiflemen = 103021, Silo = 201231;

    [Fact]
    public void TalentsCostPointsAndStandOnEachOther()
    {
        // Three refusals for three reasons: nothing below it is learned yet, it belongs to the
        // other side, and its first level is missing.
        Assert.False(Learn(RocketTrooper).Confirm);
        Assert.False(Learn(Militia).Confirm);
        Assert.False(Learn(Rifleman + 1).Confirm);
        // The order matters, since the last of these was refused above when nothing else was
        // learned.
        foreach (int level in new[] { Rifleman, Rifleman + 1, Rifleman + 2, 103101, RocketTrooper })
            Assert.True(Learn(level).Confirm, $"{level}");

        // A talent can't be given back while later ones are learned.
        Assert.False(ada.Ask<DegradeAnswer>(new DegradeRequest { UpgradeLevel = new() { Id = Rifleman + 2 } }).Confirm);
        Assert.False(Learn(Marine).Confirm);
        // This sixth talent still goes through just after Marine was refused; the next one
        // doesn't.
        Assert.True(Learn(103102).Confirm);
        Assert.False(Learn(103103).Confirm);

        ada.LogOn();
        // Five from the loop and 103102. The refused ones have left nothing behind.
        Assert.Equal(6, ada.Configuration.CurrentProfile.Upgrades.Count);
        Assert.Equal(6, ada.LoginNews["unitTalentPoint"]!.GetValue<int>());
    }

    [Fact]
    public void ResearchIsPaidOnceAndCountsWhenItsTimeIsOver()
    {
        Assert.Equal(UpgradeAnswer.STATUS_NO_UPGRADE_CONTRIBUTION_RESOLVED, Learn(FasterRiflemen).Status);
        Assert.True(Learn(CheaperRiflemen).Confirm);
        Assert.Equal(UpgradeAnswer.STATUS_DUPLICATE_UPGRADE, Learn(CheaperRiflemen).Status);
        // The duplicate has cost nothing: 2000 - 150 = 1850.
        Assert.Equal(1850, Ask(profile => profile.Credits));
        Assert.True(ada.Ask<CancelUpgradeAnswer>(new CancelUpgradeRequest { Upgrade = new() { Id = CheaperRiflemen } }).Confirm);
        Assert.Equal((2000, 0), Ask(profile => (profile.Credits, profile.RunningResearch.Count)));
        // A cancelled research counts neither as spent nor, for its refund, as earned.
        Assert.Equal((0, 0), Ask(profile => (profile.Deeds["credits_spent"], profile.Deeds["credits_earned"])));

        Learn(CheaperRiflemen);
        // An assignment is an expression, so Ask can write as well as read. The next request
        // already finds this research finished.
        Ask(profile => profile.RunningResearch[0] = profile.RunningResearch[0] with { Finish = World.Now });
        Assert.True(Learn(FasterRiflemen).Confirm);
        ada.LogOn();
        // Only the finished 150 counts as spent; FasterRiflemen is still running and isn't in it.
        Assert.Equal((150, 0), Ask(profile => (profile.Deeds["credits_spent"], profile.Deeds["credits_earned"])));
        // Even a research that only runs keeps the one below it from being given back.
        Assert.False(ada.Ask<DegradeAnswer>(new DegradeRequest { UpgradeLevel = new() { Id = CheaperRiflemen } }).Confirm);

        // Taken back and done again it has cost nothing more.
        ada.Ask<CancelUpgradeAnswer>(new CancelUpgradeRequest { Upgrade = new() { Id = FasterRiflemen } });
        Assert.True(ada.Ask<DegradeAnswer>(new DegradeRequest { UpgradeLevel = new() { Id = CheaperRiflemen } }).Confirm);
        Assert.Equal(2000, Ask(profile => profile.Credits));
        Learn(CheaperRiflemen);
        Ask(profile => profile.RunningResearch[0] = profile.RunningResearch[0] with { Finish = World.Now });
        ada.LogOn();
        // Paid, refunded and paid again, the deed stands at 150 and not at 300.
        Assert.Equal((1850, 150), Ask(profile => (profile.Credits, profile.Deeds["credits_spent"])));
    }

    /// <summary>A folder in the place of a file stops the writing there, as a full disk would.</summary>
    [Fact]
    public void WhoeverHurriesWhatCannotBeSavedIsTold()
    {
        // Started before the files are blocked, so that only the hurrying fails.
        Learn(CheaperRiflemen);
        foreach (string file in new[] { "journal", "accounts/1.json" })
            Directory.CreateDirectory(Path.Combine(folder, file + ".next"));
        // The server still answers, but without an upgrade in the notification.
        Assert.Null(ada.Ask<UpgradeNotification>(new ConfirmAccelerateUpgradeRequest { Upgrade = new() { Id = CheaperRiflemen } }).Upgrade);
    }

    [Fact]
    public void WhoeverFindsTheDiskFullIsTold()
    {
        // Linux has this device, on which a write fails for want of space. Elsewhere the test is
        // skipped.
        Assert.SkipUnless(File.Exists("/dev/full"), "No device that is always full");
        // Unlike a folder in that place, the link lets the file be opened and fails only when
        // something is written.
        foreach (string file in new[] { "journal", "accounts/1.json" })
            File.CreateSymbolicLink(Path.Combine(folder, file + ".next"), "/dev/full");
        Assert.False(Learn(CheaperRiflemen).Confirm);
        // Comes on top of the refusal, as a message of its own that nobody asked for.
        var notice = ada.Receive<IdsCommonAnswer>();
        Assert.Equal(("TIPS", "43023"), (notice.Command, notice.Result));
    }

    [Fact]
    public void StrikePlansOpenTheirResearchAndPayWhenItIsOpen()
    {
        const string StrikePlans = "240102:1";
        Ask(profile => profile.RankIndex = 2);
        Assert.True(Learn(Silo).Confirm);
        Assert.Equal(500, Ask(profile => profile.Credits));
        Turn(server, world => world.Products.Give(world.Accounts[1], StrikePlans));
        // The plans finish the running research and return its price: 500 + 1500 = 2000.
        Assert.Equal((2000, Silo), Ask(profile => (profile.Credits, Assert.Single(profile.Upgrades))));
        Turn(server, world => world.Products.Give(world.Accounts[1], StrikePlans));
        // With the silo already open the same plans pay 1500 credits, and no second entry is
        // added.
        Assert.Equal((3500, 1), Ask(profile => (profile.Credits, profile.Upgrades.Count)));
    }

    [Fact]
    public void WholePlansAreCheckedAndMarkedByTheServer()
    {
        // Research and no talent, so it has to survive the change of plans below.
        Ask(profile => profile.Upgrades.Add(CheaperRiflemen));
        int[] plan = [Rifleman, Rifleman + 1, Rifleman + 2];
        // "One" is in use, but its list isn't what is asked for below; "Two" has exactly those
        // three talents.
        Turn(server, world => world.Accounts[1].TalentPlans =
        [
            new TalentPlan(1, [103101], "One", 1, 1, true),
            new TalentPlan(2, [.. plan], "Two", 1, 1, false),
        ]);

        // Refused in turn: a thousand ids at once, a third level without the two before it, and
        // talents under the wrong unit type.
        Assert.False(Use(1, Enumerable.Range(100000, 1000)).Confirm);
        Assert.False(Use(1, [Rifleman + 2]).Confirm);
        Assert.False(Use(0, plan).Confirm);
        Assert.True(Use(1, plan).Confirm);
        Assert.Equal([.. plan, CheaperRiflemen], Ask(profile => profile.Upgrades.ToList()).Order());
        // The request names no plan. The server finds "Two" by its talents and takes the mark from
        // "One".
        Turn(server, world => Assert.Equal([false, true], world.Accounts[1].TalentPlans.Select(one => one.InUse)));

        // All four claim to be in use and bring no talents. "One" and "Two" share the last number
        // 1, so only the first of them keeps its mark; "Base" with 2 keeps its own, and the one
        // with 3 doesn't.
        TalentPlan[] sent = [new(1, [], "One", 1, 1, true), new(2, [], "Two", 1, 1, true), new(1, [], "Base", 1, 2, true), new(1, [], "Nobody's", 1, 3, true)];
        ada.Connection.Network.SendMessageAsync(new IdsCommonRequest
        {
            Command = "SET_TALENT_PLAN", Params = new JsonObject { ["talentPlan"] = JsonSerializer.Serialize(sent) }.ToJsonString(),
        });
        // The server has no answer to plans; this one comes after them.
        Learn(Militia);
        Turn(server, world => Assert.Equal(["One", "Base"], world.Accounts[1].TalentPlans.Where(one => one.InUse).Select(one => one.Name)));

        // Whatever a client has still sent, the plan in use holds the talents that he has.
        ada.LogOn();
        // "One" was sent empty, yet it comes back with the three talents learned above.
        Assert.Equal(plan, JsonSerializer.Deserialize<List<TalentPlan>>((string)ada.LoginNews["talentPlan"]!)!.Find(one => one.Name == "One")!.UpgradeLevelIds.Order());
    }

    [Fact]
    public void WhoFoughtMatchesBeforeTheSiloHadToBeEarnedKeepsIt()
    {
        ada.LogOn();
        Assert.DoesNotContain(Silo, Ask(profile => profile.Upgrades));
        // Puts the profile into the state of an older account with stars, whose silo question the
        // next logon has to settle.
        Ask(profile => (profile.IsSiloSettled, profile.Stars) = (false, 5));
        ada.LogOn();
        Assert.Contains(Silo, Ask(profile => profile.Upgrades));
    }

    private UpgradeTemplateAnswer Use(int unitType, IEnumerable<int> levels) =>
        ada.Ask<UpgradeTemplateAnswer>(new UpgradeTemplateRequest { UnitType = unitType, Template = [.. levels] });

    private UpgradeAnswer Learn(int level) => ada.Ask<UpgradeAnswer>(new UpgradeRequest { UpgradeLevel = new() { Id = level } });

    /// <summary>
    /// Runs look in a turn of the server's loop and waits for it, so found is set before it is
    /// returned. A collection comes back as the live object; copy it inside look if the server may
    /// change it meanwhile.
    /// </summary>
    private T Ask<T>(Func<PlayerProfile, T> look)
    {
        T found = default!;
        Turn(server, world => found = look(world.Accounts[1].Profile));
        return found;
    }
}
