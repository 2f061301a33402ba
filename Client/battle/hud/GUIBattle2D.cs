namespace com.stonecrow.vyr.scenes.battle.gui;

public partial class GUIBattle2D : SceneComponent;
