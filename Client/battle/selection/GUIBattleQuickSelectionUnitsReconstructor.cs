namespace com.stonecrow.vyr.scenes.battle.gui.unitselection;

public class GUIBattleQuickSelectionUnitsReconstructor : SceneComponent;
