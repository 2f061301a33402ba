/*
 * Takes one client through the plan page and into a battle, then restarts and looks again. The
 * steps in Play depend on their order, since each works on the plan that the ones before it left:
 * Edit puts 12 in the first slot, two broken-off drags must change nothing, and DragOver puts 11
 * in the second. Carried reads the current plan's slots in order for these checks, and Fight
 * compares the same eight with the boosts of the battle.
 */
namespace Walks;

/// <summary>A player puts his plan together by clicks and by drag, buys a boost, and fights with just these eight, also after a restart.</summary>
internal sealed class TacticsWalk : Walk
{
    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer();
            SkipGuide();
            Click("tabPlan");
            WaitForText("First plan");
            Pass(1);
            PictureAtAllSizes("plan", "panel_ready_battle");
            Edit();
            CloseWhileDragging("card_11");
            CloseWhileDragging("slot3");
            DragOver();
            Buy();
            ChoosePlans();
            Fight();
        });
        // The second block can only pass on what outlives the restart: the plan's new name and its
        // slots, both set in the first block.
        RestartAll(player);
        player.Do(() =>
        {
            StartAsKnownPlayer();
            Click("tabPlan");
            WaitForText("Storm");
            ExpectEqual("12,11,3,4,5,6,7,8", Carried(), "the plan");
        });
    }

    /// <summary>
    /// Slot order counts here: 12 in the first slot and 11 in the second read as
    /// "12,11,3,4,5,6,7,8".
    /// </summary>
    private static string Carried() => string.Join(',', GUIMainFightSkillPanel.ReadPlan(GUIMainFightSkillPanel.CurrentPlan));

    private void Edit()
    {
        Click("modify_btn");
        Click("slot1");
        Click("card_12");
        Picture("edit");
        Click("sure_btn");
        ExpectEqual("12,2,3,4,5,6,7,8", Carried(), "the plan with its first boost changed");
    }

    /// <summary>What he carries is back at its place when he returns.</summary>
    private void CloseWhileDragging(string item)
    {
        var (place, slot) = (Point(item), Point("slot2"));
        Press(place);
        Pass(1);
        MoveAlong(place, slot);
        Key(KeyCode.Escape);
        // The button is let go only once the page is gone, so the drag is cut off by the closing
        // and not by a drop on slot2.
        WaitUntil("the page is closed", () => !IsShown("panel_ready_battle"));
        Release();
        Click("tabPlan");
        ExpectEqual(place, Point(item), $"the place of {item}");
        ExpectEqual("12,2,3,4,5,6,7,8", Carried(), "the plan that nobody has changed");
    }

    private void DragOver()
    {
        var (slot, card) = (Point("slot2"), Point("card_11"));
        Press(card);
        Pass(1);
        MoveAlong(card, slot);
        Picture("dragged");
        Release();
        ExpectEqual("12,11,3,4,5,6,7,8", Carried(), "the plan after the drag");
        ExpectEqual(card, Point("card_11"), "the boost's place in the list after the drag");
    }

    private void Buy()
    {
        Click("card_1");
        Click("buy_skill_btn");
        WaitForText("Bought: 3");
        Picture("bought");
    }

    private void ChoosePlans()
    {
        Click("ready_plan_btn");
        Pass(1);
        Picture("plans");
        Click("rename");
        Click("name_entry/inputAction");
        Type("Storm");
        Click("name_entry/okButton");
        WaitForText("Storm");
        Click("advice_btn");
        Pass(1);
        Picture("suggestions");
        Key(KeyCode.Escape);
    }

    private void Fight()
    {
        Click("BtnHome");
        StartFirstMission();
        // Dictionary keys have no promised order, so the ids are sorted as numbers; this checks
        // which boosts came along, not their slots.
        var carried = ClientBattleContext.OwnSide.BattleSide.Boosts.Keys.Select(EntityUtils.NormalizePrototypeId).Order();
        ExpectEqual("3,4,5,6,7,8,11,12", string.Join(',', carried), "the boosts in the battle");
    }
}
