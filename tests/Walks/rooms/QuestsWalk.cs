/*
 * Runs through the quest page without playing a battle: the deeds that quests and contracts wait
 * for are noted on the server, and the client has to show what follows. The order matters, as the
 * recruit must first stay without news of contracts, then rise in rank, and the contracts must be
 * complete before their rewards and the day's prize are taken.
 */
using LocalServer.Accounts;
using com.stonecrow.vyr.messages.quests;
using com.stonecrow.vyr.scenes.main.gui.quests;

namespace Walks;

/// <summary>From a quest to its mission and back to its reward; then the contracts of the day, and the prize for all three.</summary>
internal sealed class QuestsWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("tabQuests");
        WaitForText("Take the first one");
        PictureAtAllSizes("quests", "panel_quest");
        Click("briefing/startButton");
        // The button is looked up, not clicked; the victory is noted on the server further down.
        Point("missionInfo/startInitialButton");
        Click("map_strategic/BtnBack");

        Server.Do(world =>
        {
            int given = world.Accounts[1].Profile.Contracts.Contracts[^1].Type;
            var contract = world.Content.Profile.Contracts.Find(type => type.Description.Id == given)!;
            // Noting the whole amount at once completes the last of his contracts.
            world.Deeds.Note(world.Accounts[1].Profile, contract.Deed, contract.Amount);
        });
        // Gives a notice time to appear, or the check below would pass too early.
        Pass(1);
        Expect(!Shows("A contract is complete"), "a recruit doesn't hear of contracts");
        Server.Do(world =>
        {
            world.Deeds.Note(world.Accounts[1].Profile, "missions_won");
            world.Balances.Add(world.Accounts[1], Balance.Stars, world.Content.Profile.ProfileRanks[1].Stars);
        });
        RiseTo(2);
        WaitForText("A contract is complete");
        WaitForText("Quest done: First orders");
        WaitForText("Well done. The field is yours");
        Picture("fulfilled");
        int before = Server.Ask(world => world.Accounts[1].Profile.Credits);
        // The line breaks at the request for the reward. Had it been granted twice, 600 would be
        // added in place of 300.
        Server.CutAt<QuestFinishRequest>();
        Click("awardButton");
        WaitForText("The road to the front");
        ExpectEqual(before + 300, Server.Ask(world => world.Accounts[1].Profile.Credits), "the player's money after the reward");
        Picture("next-quests");

        Click("contractTab");
        WaitForText("New contracts in");
        PictureAtAllSizes("contracts", "panel_quest");
        // Chosen by its state, because the contract completed above is no longer in progress.
        ClickEntry<GUIMainContractsListItem>("contracts", item => item.Daily.State == Daily.STATE_IN_PROGRESS, "replaceButton");
        ClickText("Replace");
        WaitUntil("the replacement is paid", () => ClientContext.Gold == 45);
        Server.Do(world =>
        {
            // Noting the deeds of all types completes whichever contracts he holds, the
            // replacement included.
            foreach (var type in world.Content.Profile.Contracts)
                world.Deeds.Note(world.Accounts[1].Profile, type.Deed, type.Amount);
        });
        for (int contract = 0; contract < 3; contract++)
        {
            Click("contracts/rewardButton");
            // The count must rise from 0 to 1, 2 and 3 before the next click, or that could meet
            // the same button again.
            WaitUntil("its reward is taken", () => ClientMainContext.DailyConfiguration.Dailies.Count(daily => daily.State == Daily.STATE_REWARD_TAKEN) == contract + 1);
        }
        Click("calendar/rewardButton");
        WaitUntil("the streak's prize is taken", () => IsShown("day1/check"));
        Picture("all-done");
        Expect(!Shows("Achievement reached"), "the achievement waits until nothing is read");
        Click("BtnHome");
        WaitForText("Achievement reached");
        Pass(0.5f);
        Picture("achievement");
    }
}
