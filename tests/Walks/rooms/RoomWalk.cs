/*
 * Takes one client through a room from opening to leaving, with the computer in blue1 as the
 * thread: it is made a strong one, must still be there after the battle, and is named in the
 * history. Double clicks and a key pressed early are mixed in, and the room must come through them
 * unharmed. ChooseMap and SeeMapsOfPlayHall both start from the open room and leave it open.
 */
namespace Walks;

/// <summary>A new player opens a room against computers, arranges a battle, wins it and is back in the room.</summary>
internal sealed class RoomWalk : Walk
{
    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("tabModes");
        Picture("modes");
        Click("panel_pvp/bots");
        // Waits only until the page is the active one, not until it is filled, so that Escape
        // meets it while it is still coming.
        WaitUntil("the page begins to come", () => MainUI.Screen.GUIDispatcher.ActiveWindow is GUICustomWindow);
        Key(KeyCode.Escape);
        Click("roomBar/return");
        WaitUntil("the room is open", () => Read("red1").Contains(MainUI.Player.Name));
        PictureAtAllSizes("room", "CustomWindow");

        Click("blue1/add");
        WaitForText("Normal computer");
        Click("blue1/name");
        Picture("strengths");
        ClickText("Hard computer");
        WaitUntil("the computer is a strong one", () => Read("blue1").Contains("Hard"));
        // Two clicks on one seat must add one computer and bring no message about the second.
        DoubleClick(Point("blue2/add"));
        WaitUntil("there are two", () => Read("blue2").Contains("Normal"));
        ExpectNoRefusal();
        Click("blue2/kickObject");
        WaitUntil("the second is gone", () => !Read("blue2").Contains("Normal"));
        Click("blue1/Switch_frac");
        Picture("factions");
        ClickText("Confederation");
        ChooseMap();
        SeeMapsOfPlayHall();

        DoubleClick(Point("startpk"));
        WaitForBattle();
        Picture("battle");
        WaitUntil("the battle runs", () => Tick > 30);
        LetComputersGiveUp();
        ReadResult("Victory");
        Picture("result");
        ClickText("Next");
        // The strength is checked too: a room made anew would have lost the computer chosen
        // before.
        WaitUntil("the room is there again", () => IsShown("CustomWindow") && Read("blue1").Contains("Hard"));
        Picture("back");

        // No key gives up a gathering.
        Key(KeyCode.Escape);
        // The two are the player and the strong computer, since the second one was sent away.
        WaitForText("Your room, 2 of 4");
        Picture("home");
        Click("roomBar/return");
        DoubleClick(Point("CustomWindow/BtnBack"));
        WaitUntil("the room is gone", () => !IsShown("CustomWindow") && !IsShown("roomBar/content"));
        ExpectNoRefusal();
        SeeHistory();
    }

    /// <summary>The second half of a double click wants what has been done already.</summary>
    private void ExpectNoRefusal()
    {
        // A refusal would need a moment to arrive; without the pause the check could pass before
        // it.
        Pass(0.3f);
        Expect(!MainUI.Screen.CommonMessageWindow.IsShowing, "nothing is refused");
    }

    /// <summary>Half of the room's seats were empty.</summary>
    private void SeeHistory()
    {
        Click("ProfileInfo/head");
        ClickText("Battles");
        Click("battleList/itemPrefab");
        Expect(Read("itemPrefab/enemiesSide").Contains("Hard computer"), "the computer is named");
        Pass(0.5f);
        Picture("history");
    }

    private void ChooseMap()
    {
        Click("select_map_btn");
        Picture("maps");
        ClickText("Two against two");
        Picture("maps-of-two");
        // Map and label are compared through the same text number, so a changed name doesn't break
        // the walk.
        ClickText(Texts.Get(15007));
        WaitUntil("the map is there", () => Read("mapName") == Texts.Get(15007));
    }

    /// <summary>Only scripts open such rooms.</summary>
    private void SeeMapsOfPlayHall()
    {
        // Stays null until the window calls back with the chosen mission.
        MissionDescription? chosen = null;
        var maps = GUICustomWindow.GetAllMapsByType(GUICustomWindow.MapType.Map2V2BOT);
        MainUI.Screen.GUIDispatcher.CustomWindow!.GetComponentInChildren<GUIPlayHallSelectMapWindow>(true)!.Show(false, maps, (_, mission) => chosen = mission);
        // The last map is clicked by its localized name, and the callback must hand over that same
        // entry. The list must not be empty, or taking its last entry throws.
        ClickText(ClientMainContext.LocalizationContext.GetLocalizedMission(maps[^1]).Name);
        Expect(chosen == maps[^1], "the map is chosen");
        Pass(0.5f);
        Picture("play-hall");
        Click("playHallMapWindow/buttonClose");
    }
}
