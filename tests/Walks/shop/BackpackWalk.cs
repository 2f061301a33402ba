/*
 * Plays through the backpack from gifts to a battle, holding what the client shows against what
 * the server has on account 1. Play runs on one player whose goods carry over: OpenCards follows
 * the sale, the banner put on afterwards is still worn when SeeItInBattle adds the lights, and
 * ExchangeTrial needs those lights owned. SpendBoosts fights a small battle of its own and returns
 * to the main screen, where GetReadyToWin prepares the account before the world war match starts.
 * SeeWhatItBrought then reads the result and the pass.
 */
using LocalServer.Accounts;
using LocalServer.Battles;
using LocalServer.Shop;

namespace Walks;

/// <summary>A player opens gifts, sells some and tries a look on; a match with premium then fulfils a task of the pass.</summary>
internal sealed class BackpackWalk : Walk
{
    /// <summary>
    /// Attack is the id of a boost: it is the key in Profile.Boosts and also part of the name of
    /// the button that sets the boost off.
    /// </summary>
    private const int Gift = 210002, Gifts = 13, Lights = 230002, WinMatch = 302, Attack = 1;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Server.Do(world => world.Products.Give(world.Accounts[1], $"{Gift}:{Gifts}"));
        Click("tabBackpack");
        WaitForText("Blue permit");
        Pass(1);
        PictureAtAllSizes("all", "panel_backpack");

        ClickText("Gifts");
        WaitForText("Field parcel");
        Click("btnUse");
        WaitForText("Credits");
        Pass(1);
        Picture("opened");
        Click("window_reward/buttonSure");

        WaitForText("Supply parcel");
        // Read before the sale, because the wait below measures the gain and not a fixed balance.
        int credits = ClientContext.ActiveProfile!.Credits;
        Click("btnSale");
        // The quantity starts at 1, so six clicks make 7, which brings 7 * 300 = 2100 credits.
        for (int i = 1; i < 7; i++)
            Click("window_sell/btnAdd");
        Pass(1);
        Picture("quantity");
        Click("window_sell/btnOK");
        WaitUntil("seven are sold", () => ClientContext.ActiveProfile!.Credits == credits + 7 * 300);
        Click("window_reward/buttonSure");
        // 13 were given and 7 sold, which leaves 6. The parcel that was opened first makes no
        // difference to this count.
        ExpectEqual(6, BackpackUtil.GetSumNumByMetaId(Gift), "what is left");

        OpenCards();
        ClickText("Trials");
        WaitForText("Banner, on trial");
        Click("btnUse");
        WaitForText("Wear it now");
        Pass(1);
        Picture("new-look");
        Click("btnEquip");
        WaitUntil("the banner is worn", () => BackpackUtil.EquipedFacade.Count == 1);
        ClickText("Looks");
        WaitForText("War banner");
        Pass(4);
        Picture("worn");
        Click("btnPreview");
        // The preview has its texture only after it has been drawn, so a picture taken earlier
        // could show an empty frame.
        WaitUntil("the tank turns", () => Find("gifTexture").GetComponent<UITexture>()!.MainTexture != null);
        Pass(1);
        Picture("turning");
        SeeItInBattle();
    }

    /// <summary>Cards can be used as soon as they are won.</summary>
    private void OpenCards()
    {
        const int Handbook = 240001, Plans = 240002, Spoils = 14;
        Server.Do(world => world.Products.Give(world.Accounts[1], $"{Handbook}:1,{Plans}:1"));
        // Both cards are given in one call, and the client must know of them before the reward
        // window offers to unlock them.
        WaitUntil("the cards are there", () => BackpackUtil.GetSumNumByMetaId(Plans) == 1);
        // Each card is paired with the trace it leaves on the account: the first one brings three
        // boosts of the kind Spoils, the second a single upgrade.
        foreach (var (card, isDone) in new (int, Func<PlayerAccount, bool>)[]
        {
            (Handbook, account => account.Profile.Boosts.GetValueOrDefault(Spoils) == 3),
            (Plans, account => account.Profile.Upgrades.Count == 1),
        })
        {
            // Opens the reward window directly with the card and a gift beside it, so no crate or
            // match has to be won first.
            MainUI.Screen.CommonReward.ShowByLua([new() { ["goodsId"] = card, ["count"] = 1 }, new() { ["goodsId"] = Gift, ["count"] = 1, ["extra"] = 1 }], null);
            WaitForText("Unlock");
            Pass(1);
            Picture($"card-{card}");
            ClickText("Unlock");
            // Asks the server and not the window, so the step passes only once the card has taken
            // effect on the account.
            WaitUntil($"card {card} is used", () => Server.Ask(world => isDone(world.Accounts[1])));
            WaitForText("OK");
            Click("window_reward/buttonSure");
        }
        WaitForText("Strike clearance");
        ClickText("Close");
    }

    /// <summary>Matches begin with one scout.</summary>
    private void SeeItInBattle()
    {
        Server.Do(world => world.Products.Give(world.Accounts[1], $"{Lights}:1"));
        ClickText("Looks");
        ClickEntry<BackpackItem>("loopFacdeGrid", item => item.ProductInfo.itemId == Lights);
        WaitForText("Searchlights");
        Click("btnUse");
        // The banner on trial counts as well, so the lights make 2. Without this wait the match
        // could begin before they are put on.
        WaitUntil("the lights are worn", () => BackpackUtil.EquipedFacade.Count == 2);
        ExchangeTrial();
        Click("BtnHome");
        SpendBoosts();
        GetReadyToWin();
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        Pass(2);
        Picture("battle");
        // Parts that are switched off are searched too, so a unit counts as a wearer even while
        // its lights are hidden.
        var wearers = SceneObject.FindAll<ClientUnit>().Where(unit => unit.GetComponentsInChildren<Transform>(true).Any(part => part.Name == "facade_lights")).ToList();
        // This comes before the look at wearers[0], which would fail on an empty list. A count
        // above 1 would mean that other units wear the lights too.
        ExpectEqual(1, wearers.Count, "scouts with lights");
        Expect(wearers[0].Side == ClientBattleContext.OwnSide, "one's own scout");
        LetComputersGiveUp();
        SeeWhatItBrought();
    }

    /// <summary>Nobody needs a trial of what he has for good.</summary>
    private void ExchangeTrial()
    {
        const int LightsOnTrial = 220002, Price = 200;
        Server.Do(world => world.Products.Give(world.Accounts[1], $"{LightsOnTrial}:1"));
        ClickText("Trials");
        WaitForText("You own this look");
        Pass(1);
        Picture("owned-already");
        // Taken anew, since the sale and what followed have changed the balance. The trial must
        // add exactly 200 to it.
        int credits = ClientContext.ActiveProfile!.Credits;
        ClickText("Exchange");
        Click("window_sell/btnOK");
        WaitUntil("the trial is exchanged", () => ClientContext.ActiveProfile!.Credits == credits + Price);
        Click("window_reward/buttonSure");
    }

    /// <summary>One use of each boost is free in a battle. The world war has none at all.</summary>
    private void SpendBoosts()
    {
        Click("tabBattle");
        ExpectTicket();
        Server.Do(world =>
        {
            // Set before the player is described for the battle, so that the description is made
            // from a stock of 3.
            world.Accounts[1].Profile.Boosts[Attack] = 3;
            var player = world.Describe(world.Accounts[1].Profile);
            // Starts a battle of one against one without the menus: the player is on side 0, a
            // computer on side 1, and the empty callback ignores the outcome.
            Server.Battles.Start(new BattlePlan(
                world.Content.Battle.Missions.Values.First(mission => mission is { Type: MissionDescription.TYPE_PVP, Players: 1 }), BattleTypes.SKIRMISH,
                [new Participant(1, player, 0), new Participant(null, world.Describe(Likeness.OfComputer(2, "Rival", 1, player)), 1)], _ => { }));
        });
        WaitForBattle();
        for (int use = 1; use <= 2; use++)
        {
            // A boost can be set off again only when the one before has run out, so the second
            // round waits here for the first boost to end.
            HurryUntil("no boost works", () => OwnSide.ActiveBoostType == null, 90);
            ClickAnchor("btn_boost");
            ClickAnchor($"btn_boostlist_item_{Attack}");
            WaitUntil("the boost works", () => OwnSide.ActiveBoostType != null);
        }
        Picture("boosted");
        LetComputersGiveUp();
        WaitForMainScreen();
        // Of 3 boosts the first use costs nothing and the second takes one, which leaves 2. Were
        // both paid, 1 would be left.
        WaitUntil("the second use was paid", () => Server.Ask(world => world.Accounts[1].Profile.Boosts[Attack]) == 2);
    }

    /// <summary>With premium, and with a task of the pass that any victory fulfils.</summary>
    private void GetReadyToWin() => Server.Do(world =>
    {
        var account = world.Accounts[1];
        Premium.Add(world.PlayerOf(1)!, 1);
        // A task of this kind may be in the list already. Removing it first leaves just one, in
        // the last place, where it keeps the week of the task it replaces.
        account.Pass.Tasks.RemoveAll(task => task.Id == WinMatch);
        account.Pass.Tasks[^1] = new(WinMatch, account.Pass.Tasks[^1].Week);
    });

    /// <summary>
    /// Relies on GetReadyToWin having run before the match: the victory fulfils the task, and the
    /// message about it comes up when the pass is opened.
    /// </summary>
    private void SeeWhatItBrought()
    {
        ReadResult("Victory");
        Pass(2);
        Picture("result");
        CloseResult();
        Click("map_strategic/BtnBack");
        Click("tabPass");
        WaitForText("Congratulations");
        Pass(1);
        Picture("task-paid");
        Click("window_received/btnOK");
        ClickText("Tasks");
        WaitForText("Done");
        Pass(1);
        Picture("task-done");
    }
}
