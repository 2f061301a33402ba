namespace com.stonecrow.vyr.scenes.battle.gui.unitspec;

public class GUIBattleUnitSpecButtonsReconstructor : SceneComponent;
