namespace com.stonecrow.vyr.scenes.battle;

public class BattleGridDrawer : SceneComponent;
