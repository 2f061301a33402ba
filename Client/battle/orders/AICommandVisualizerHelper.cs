namespace com.stonecrow.vyr.scenes.battle.utils;

public static class AICommandVisualizerHelper
{
    public static bool ForcedMoveDisable { get; set; }
    public static void SendBonusBoxTake(ClientBonusBox box) => throw Unbuilt.Yet;
    public static void PlayEventObjectTakeAnimation(ClientEntity entity, ClientEventObjectModelType model, bool isBox) => throw Unbuilt.Yet;
}
