namespace com.stonecrow.vyr.scenes.main;

public sealed partial class MainScreen
{
    public GUIMainTrainingBattleIncomeInvite TrainingBattleIncomeInvite => throw Unbuilt.Yet;
    public GUIMainSkirmishBattleIncomeInvite SkirmishBattleIncomeInvite => throw Unbuilt.Yet;
    public GUIMain2X2BattleIncomeInvite Ww2X2BattleIncomeInvite => throw Unbuilt.Yet;
}

public sealed class GUIMainTrainingBattleIncomeInvite : SceneComponent
{
    public static void SendConfirmRequest(bool confirm) => throw Unbuilt.Yet;
    public void Show(TrainingBattleInvite invite) => throw Unbuilt.Yet;
}

public sealed class GUIMainSkirmishBattleIncomeInvite : SceneComponent
{
    public static void SendConfirmRequest(bool confirm) => throw Unbuilt.Yet;
    public void Show(SkirmishBattleInvite invite) => throw Unbuilt.Yet;
}

public sealed class GUIMain2X2BattleIncomeInvite : SceneComponent
{
    public static void SendConfirmRequest(bool confirm) => throw Unbuilt.Yet;
    public void Show(WorldWar2x2Invite invite) => throw Unbuilt.Yet;
}
