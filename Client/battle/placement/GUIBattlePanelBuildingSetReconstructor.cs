namespace com.stonecrow.vyr.scenes.battle.gui;

public class GUIBattlePanelBuildingSetReconstructor : SceneComponent;
