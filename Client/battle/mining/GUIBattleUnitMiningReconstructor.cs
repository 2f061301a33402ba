namespace com.stonecrow.vyr.scenes.battle.gui.mining;

public class GUIBattleUnitMiningReconstructor : SceneComponent;
