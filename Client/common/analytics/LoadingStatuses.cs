namespace com.stonecrow.common.analytics;

// Every value is the share of the loading, in per cent, at which its stage begins.

/// <summary>From the logon to the main screen.</summary>
public enum ClientMainLoadingStatus
{
    Start = 0,
    MagicalWindow = 1,
    SelectFraction = 2,
    CheckFirstRun = 3,
    SignInToSocialProfile = 4,
    GetPrivateServerAddress = 6,
    ConnectToPrivateServer = 7,
    Registration = 10,
    Login = 12,
    PinCodeActivation = 15,
    EnterPinCode = 20,
    UseTemplate = 25,
    PumpQuest = 26,
    SendSystemEvent = 28,
    SetQuality = 30,
    ReceiveGeneralConfiguration = 35,
    CheckToNeedGoToUpdateClient = 37,
    LoadBattleBaseDictionary = 39,
    LoadSharedBaseDictionary = 42,
    LoadBaseDictionary = 46,
    OnlineProfile = 53,
    ReceiveChangeEntities = 55,
    ReceiveUserConfiguration = 65,
    Localization = 70,
    TimeSynchronization = 75,
    PingBattleHosts = 78,
    LoginToChat = 80,
    SwitchToMainScene = 94,
    MainSceneAwake = 95,
    EnsureCacheStuffing = 96,
    ReadyToAct = 97,
    Completed = 100,
}

/// <summary>To a new logon.</summary>
public enum ClientRelogonLoadingStatus
{
    SwitchToLogonScene = 0,
    Completed = 100,
}

/// <summary>Into a battle.</summary>
public enum ClientBattleLoadingStatus
{
    GoToBattle = 0,
    ReadyGoToBattle = 4,
    SwitchToBattleLoadingScene = 10,
    LoadingAssetBundles = 12,
    Connection = 13,
    Login = 16,
    WaitConnectionOtherPlayers = 20,
    WaitServerThatCreatesBattle = 21,
    TimeSynchronization = 25,
    SetQuality = 26,
    SwitchToBattleScene = 27,
    BattleSceneAwake = 34,
    BattleInitialize = 35,
    BattleMapInstantiate = 40,
    BattleMapInitialize = 51,
    BattleSnapshotInitialize = 53,
    LoadingMenu = 55,
    ObjectPoolInitialize = 60,
    OtherInitialization = 70,
    ActivationBattleObjects = 75,
    ExecutionFirstLogicTick = 77,
    LoadBattleFromSnapshot = 78,
    [LoadingStateLocalization(1947)]
    WaitForOtherPlayersReadiness = 85,
    WaitForServerReadiness = 86,
    WaitToSynchroStartBattle = 95,
    Completed = 100,
}

/// <summary>Back to the main screen after a battle.</summary>
public enum ClientReturnFromBattleLoadingStatus
{
    SwitchToMainScene = 0,
    MainSceneAwake = 40,
    ReturnFromBattle = 60,
    Completed = 100,
}

/// <summary>Back to the main screen after a replay.</summary>
public enum ClientReturnFromBattleReplayStatus
{
    SwitchToMainScene = 0,
    MainSceneAwake = 40,
    ReturnFromBattleReplay = 60,
    Completed = 100,
}
