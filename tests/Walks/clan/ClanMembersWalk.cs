/*
 * Plays three people of one clan, each in his own client, and checks that what one does reaches
 * the others. The walk's own game is Commander 1, the founder; bob is Commander 2 and cyd is
 * Commander 3. What is passed to Do runs in that person's client, the rest in the walk's own. The
 * steps build on each other: bob becomes deputy to decide on cyd, then leader, and at last he
 * dismisses the clan. Each step also relies on the page on which the one before has left a client.
 */
namespace Walks;

/// <summary>Three people in one clan: they join, rise, hand it over and leave.</summary>
internal sealed class ClanMembersWalk : Walk
{
    private const string Clan = "Night Owls";

    protected override void Play()
    {
        StartAsNewPlayer();
        var (bob, cyd) = (AddClient("bob"), AddClient("cyd"));
        bob.Do(() => StartAsNewPlayer());
        cyd.Do(() => StartAsNewPlayer());
        GrantRank(LowestClanRank);
        Rise();
        bob.Do(Rise);
        cyd.Do(Rise);

        SetGold(60);
        FoundClan(Clan);
        LetInDuringMatch(bob);
        MakeDeputy(bob);
        LetIn(cyd, by: bob);
        TellNews(cyd);
        LeaveTo(bob, cyd);
        Exclude(cyd, by: bob);
        bob.Do(Disband);
        Expect(Server.Ask(world => world.Clans.Find(Clan)) == null, "the clan is dismissed");
    }

    /// <summary>He reads it after his match.</summary>
    private void LetInDuringMatch(OtherClient bob)
    {
        // Bob applies and is in battle before the leader answers, so the answer reaches him during
        // the match.
        bob.Do(() =>
        {
            ApplyToClan(Clan);
            Click("BtnHome");
            OpenWorldWar();
            Click("wwRegionInfo/startButton");
            WaitForBattle();
        });

        OpenClanTab(ClanTabCategory.Requests);
        ClickText("Commander 2");
        Pass(0.7f);
        Picture("applicant");
        Click("acceptClanRequestButton");
        Acknowledge("is a member now");
        bob.Do(() =>
        {
            GiveUpMatch();
            ReadResult("Defeat");
            ClickText("Next");
            Picture("accepted");
            // The message comes up after the result is closed, not over the battle.
            Acknowledge(Clan + " has let you in");
            WaitUntilGone("wwRegionInfo/clanWarning");
        });
    }

    private void MakeDeputy(OtherClient bob)
    {
        OpenClanTab(ClanTabCategory.Members);
        ClickText("Commander 2");
        Pass(0.7f);
        Picture("member");
        Click("makeDeputy");
        bob.Do(() => Acknowledge("the deputy"));
        OpenClanTab(ClanTabCategory.Settings);
        // Bob uses these two rights later: he decides on cyd's application as deputy, and removes
        // him in the end.
        Click("deputyRecruiting");
        Click("deputyKick");
    }

    private void LetIn(OtherClient cyd, OtherClient by)
    {
        by.Do(() =>
        {
            // Bob is still on the map to which his match has returned him.
            Click("map_strategic/BtnBack");
            Click("tabClan");
            OpenClanTab(ClanTabCategory.Requests);
            // Bob has the empty list open before cyd applies, so the application has to appear in
            // it without reopening.
            WaitForText("will appear here");
        });
        cyd.Do(() => ApplyToClan(Clan));
        by.Do(() =>
        {
            ClickText("Commander 3");
            // The first application is denied and the second accepted, so cyd sees both answers
            // and the way from one to the other.
            Click("denyClanRequestButton");
            ClickText("Deny");
            Acknowledge("is denied");
        });
        cyd.Do(() =>
        {
            Acknowledge(Clan + " has not let you in");
            // The whole label has to be "Apply", whatever its case; a longer text that merely
            // contains the word doesn't end the wait.
            WaitUntil("he can apply again", () => Read("buttonApply").Equals("Apply", StringComparison.OrdinalIgnoreCase));
            Click("buttonApply");
            Acknowledge(Clan + " has your application");
        });
        by.Do(() =>
        {
            ClickText("Commander 3");
            Click("acceptClanRequestButton");
            Acknowledge("is a member now");
        });
        cyd.Do(() =>
        {
            Acknowledge(Clan + " has let you in");
            // TellNews counts on this: cyd opens the clan from the home page after the news has
            // arrived.
            Click("BtnHome");
        });
    }

    private void TellNews(OtherClient cyd)
    {
        OpenClanTab(ClanTabCategory.Info);
        Click("changeNewsButton");
        Type("Tonight we hunt.");
        Key(KeyCode.Enter);
        Find("confirmedSign");
        Click("clan_news_entry/okButton");
        cyd.Do(() =>
        {
            WaitUntil("the news is there", () => ClientMainContext.ClanConfiguration.Announcement != "");
            Click("tabClan");
            WaitForText("Tonight we hunt.");
        });
    }

    /// <summary>One of the others has the list open, the other one has left it for the home page and comes back.</summary>
    private void LeaveTo(OtherClient bob, OtherClient cyd)
    {
        cyd.Do(() =>
        {
            // Cyd loads the list while Commander 1 is in it and then leaves the page, so an
            // outdated list would show later.
            OpenClanTab(ClanTabCategory.Members);
            WaitForText("Commander 1");
            Click("BtnHome");
        });
        OpenClanTab(ClanTabCategory.Settings);
        Click("changeLeader");
        TypeTheCode();
        bob.Do(() =>
        {
            Acknowledge("leads the clan now");
            OpenClanTab(ClanTabCategory.Members);
            // This opens the old leader's card beside his row, so that the check after he leaves
            // covers both.
            ClickText("Commander 1");
        });
        Picture("plain-member");
        // He can leave as a plain member, because bob has taken over the lead before.
        Click("buttonLeave");
        ClickText("Leave");
        WaitForText("You're not in a clan");
        bob.Do(() => WaitUntil("neither his row nor his card stays", () => !Shows("Commander 1")));
        cyd.Do(() =>
        {
            Click("tabClan");
            // Commander 2 has to be shown as well, or a list that is still empty would pass.
            WaitUntil("he is in no old list either", () => Shows("Commander 2") && !Shows("Commander 1"));
        });
    }

    private void Exclude(OtherClient cyd, OtherClient by)
    {
        by.Do(() =>
        {
            OpenClanTab(ClanTabCategory.Members);
            ClickText("Commander 3");
            Click("removeFromClanButton");
            TypeTheCode();
            // The row has to go before the history is opened, where the removal is then looked up.
            WaitUntil("the member is gone", () => !Shows("Commander 3"));
            OpenClanTab(ClanTabCategory.History);
            WaitForText("was removed");
            Picture("history");
        });
        cyd.Do(() =>
        {
            Acknowledge("no longer a member");
            WaitForText("You're not in a clan");
        });
    }

    /// <summary>
    /// Runs in bob's client after the others are gone; by then he is the leader, which the button
    /// needs.
    /// </summary>
    private void Disband()
    {
        OpenClanTab(ClanTabCategory.Settings);
        Click("disbandButton");
        TypeTheCode();
        WaitForText("You're not in a clan");
    }

    private void Rise()
    {
        RiseTo(LowestClanRank);
        SkipGuide();
    }
}
