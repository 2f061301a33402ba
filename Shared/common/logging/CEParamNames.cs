/*
 * Sorts the names of log parameters by the kind of value that goes with them: text, integer,
 * floating, date or boolean. A caller picks the name from the enumeration that fits its value, as
 * SCSafeInvoke does when it pairs SpecifyingError with a string. Members carry no explicit
 * numbers, so they are counted from zero separately in each enumeration. A bare number therefore
 * says nothing without its enumeration: zero is EventName, Attempt, ValueF, ClientTime or
 * ScreenFullScreen.
 */
namespace com.stonecrow.common.logging;

/// <summary>Names of text parameters.</summary>
public enum CEParamNameS
{
    /// <summary>
    /// This row runs from EventName at 0 to Status at 10. A name put in between moves each later
    /// one up by one, so append at the end where stored or sent numbers must hold.
    /// </summary>
    EventName, EventType, KeyName, ErrorId, LogMessage, LogMessageShort, StackTrace, Message, Text, Error, Status,
    /// <summary>
    /// Session identifiers are text, while identifiers such as BattleId, MapId and AccountId are
    /// integers and stand in CEParamNameI.
    /// </summary>
    Result, Reason, State, Prev, Next, ClientToken, GameSessionId, MainSessionId, SessionId, BattleSessionId,
    HostNameOrAddress, Ip, ServerAddress, ServerType, StartMode, SoundName, LoadingStatus, SocketError, MessageClass,
    /// <summary>
    /// Converting a member to text gives its exact spelling, LastSendedMessageClass included, so a
    /// rename also changes text built from it.
    /// </summary>
    LastReceivedMessageClass, LastSendedMessageClass, Scene, CurrentScene, CurrentThread, ExpectedThread,
    ActiveMainTab, WindowName, WindowState, StackWindows, Source, Progress, Url, UrlShort, Urls, Repository, Resource,
    Filename, Pathname, ResourceCategory, CurrentLocaleRaw, Args, IdStack, EmberTime, DeltaTime, Magnitude, Initiator,
    Investigator, Data, Crc, FileCrc, Class, FieldName, MethodName, Property, AllTips, Listener, MsgTypes, Contents,
    /// <summary>
    /// DistanceSqrS is a text name, so a distance must be formatted before it is logged under it.
    /// </summary>
    Log, SpecifyingError, Delta, DistanceSqrS, ExpectedType, Link, BundleVersion, BuildVersion, VcsNumber,
    /// <summary>
    /// BuildVersion is text; Version and BuildNumber belong to the integers.
    /// </summary>
    CCDirectives, CountryCode, DeviceToken, RuntimePlatforms, OSVersion, BuildGUID, DeviceCanAffordShadows, Platform,
    EmberVersion, ApplicationVersion, SystemLanguage, InstallMode, InstallerName, InternetReachability, DataPath,
    PersistentDataPath, TemporaryCachePath, StreamingAssetsPath, DeviceModel, DeviceName, DeviceType,
    DeviceOrientation, ScreenOrientation, DeviceUniqueIdentifier, OperatingSystem, ProcessorType, GraphicsDeviceName,
    GraphicsDeviceType, GraphicsDeviceVendor, GraphicsDeviceVersion, NpotSupport, CopyTextureSupport, AudioDriverCaps,
    AudioSpeakerMode, AdvertisingIdentifier, IOSAdvertisingIdentifier, IOSVendorIdentifier, IOSSystemVersion,
    IOSGeneration, NotificationServicesDeviceToken, NotificationServicesEnabledTypes, PushToken, ImeCompositionMode,
    GyroscopeUserAcceleration, MicrophoneDeviceList, SocialPlatformType, SocialSignInEvent, SocialSignInScope,
    SocialUserId, SocialUserName, SocialUserAvatar, SocialSource, Store, Sku, Real, Price, OrderId, CurrencyCode,
    /// <summary>
    /// The prices here are text, OriginalPriceValue too, whereas PriceValue is a floating parameter
    /// in CEParamNameF.
    /// </summary>
    OriginalPriceValue, OriginalPrice, RealPrice, Goods, Provider, AdType, AdOrder, Placement, PlacementName, Entity,
    /// <summary>
    /// Unit, Building and Mission take a text; the bare numbers go under UnitId, BuildingId and
    /// MissionId in CEParamNameI.
    /// </summary>
    Unit, Building, Mine, BuildingPrev, BuildingNew, BuildingGround, Mission, Identifier, BattleMapInfo,
    MapPrefabFilename, MinimapTextureFilename, EffectOptimizator, ActiveLayout, Selection, Shooter, DialogType,
    /// <summary>
    /// The Stats names take a text, while single figures such as FpsMin and FpsAvg are integers.
    /// </summary>
    VisibleState, VisibleType, LogicInterval, FpsStats, FpsMinStats, AICommExecFreezeStats, LogicFreezeStats,
    PlayersType, Difficulty, AssetName, PrefabName, MeshName, MaterialName, RendererName, Panel, GameObjectName,
    /// <summary>
    /// SystemTime and ServerSyncTime are text. A value kept as a date has only ClientTime in
    /// CEParamNameD.
    /// </summary>
    WidgetName, WidgetNames, IconName, Model, SystemTime, ServerSyncTime, StartTourMatchingTime,
    FinishTourMatchingTime, APN, ConnType, ConnMobileType, AppmetricaDuid, NotificationType, Locale, TrackerToken,
    TrackerName, Network, Campaign, Adgroup, Creative, ClickLabel, Adid,
}

/// <summary>Names of integer parameters.</summary>
public enum CEParamNameI
{
    /// <summary>
    /// Counting starts again here, from Attempt at 0 to EncryptedLength at 9, so an integer name
    /// can share its number with a text name.
    /// </summary>
    Attempt, ErrorCode, ConfirmStatus, Amount, Size, FileSize, Count, Length, AvailableLength, EncryptedLength,
    DecryptedLength, Index, Value, Duration, CurrentLocale, StringId, RefStringId, HeaderId, Position, Width, Height,
    Radius, ErrorLevel, LogEventFirstIndex, LogEventLastIndex, ErrorIndex, MsgType, MsgTypePrev, MsgTypeNew,
    SequenceNumberLast, SequenceNumberNew, ExecutionTime, WaitingTime, VertexCount, LengthMax, Type, EstimateSize,
    EstimateCount, DownloadedSize, DownloadedCount, Version, BuildNumber, ScreenWidth, ScreenHeight, TouchCount,
    UIStatSelectRectangle, UIStatSelectPolygon, UIStatSelectLongTap, UIStatSelectTapDrag, UIStatSelectDoubleTap,
    /// <summary>
    /// Groups 1 to 4 have separate names for Save, Select and Center. A fifth group would need a
    /// name in each of the three series.
    /// </summary>
    UIStatSelectDoubleTapUnit, UIStatGroup1Save, UIStatGroup2Save, UIStatGroup3Save, UIStatGroup4Save,
    UIStatGroup1Select, UIStatGroup2Select, UIStatGroup3Select, UIStatGroup4Select, UIStatGroup1Center,
    UIStatGroup2Center, UIStatGroup3Center, UIStatGroup4Center, UIStatSelectSingleTap, UIStatMoveSingleTap,
    UIStatMoveDoubleTap, UIStatPatrolButton, UIStatPatrolCommand, UIStatHoldPosition, UIStatUnitSelectBottom,
    UIStatMinimapTap, UIStatObjectivesTap, UIStatLongTapTip, UtcOffset, UtcOffsetPrev, UtcOffsetDiff,
    ScreenSleepTimeout, TargetFrameRate, StreamedBytes, ProcessorCount, ProcessorFrequency, SystemMemorySize,
    DisplaySystemWidth, DisplaySystemHeight, DisplayRenderingWidth, DisplayRenderingHeight, GraphicsDeviceID,
    GraphicsDeviceVendorID, GraphicsMemorySize, GraphicsShaderLevel, MaxTextureSize, MaxCubemapSize,
    AudioOutputSampleRate, SupportedRenderTargetCount, AndroidSDKLevel, MicrophoneDevices, GraphicsLevel, EntityId,
    ProfileId, AccountId, AccountIdLast, FractionId, SenderId, ReceiverId, AchieveId, AchieveLevelId, TipId, LeagueId,
    AttemptsCount, StepId, GoodsId, Credits, Gold, Tokens, SaleId, SalePresetId, PauseCount, Ping, PingPrev, PingNew,
    DiffTime, DiffTimePrev, DiffTimeNew, ServerTimePrev, ServerTimeNew, MsecDiscrepancy, SecondsToNextMatching,
    BattleId, LogicVersion, ReplayIndex, AllianceId, SideId, SideColorIndex, SideAppearancesLength, OwnSideId,
    PrototypeId, UnitId, UnitPrototypeId, BuildingId, BuildingPrototypeId, BuildingLevelPrototypeId,
    WeaponPrototypeId, BulletId, PersonId, MissionId, MapId, BattleType, ResumptionTick, Tick, CurrentTick,
    ResumeTick, ResumptionStartTime, LastTick, LastWorkingTick, BattleFinishTick, BattleSideFinishTick,
    ActualBattleFinishTick, MaxWorkingTick, StartMoveTick, FinishMoveTick, FastExecutionToTick,
    NewFastExecutionToTick, LastExecutableTick, LastTickClient, LastTickServer, TimeToBattleInitialize,
    /// <summary>
    /// IsResumption is an integer name in spite of its prefix, so a bool has to be turned into a
    /// number for it.
    /// </summary>
    TimeToCancelBattle, IsResumption, BattleContextVersion, ReproductionRequestId, NextRequestId, RequestIdPrev,
    /// <summary>
    /// Averages such as FpsAvg are whole numbers here, so a fraction is lost before it is logged:
    /// 59.6 must become 59 or 60.
    /// </summary>
    RequestIdNew, Health, HealthMax, FpsMin, FpsAvg, ComplexMessagePingAvg, AICommExecFreezeTicksAvgFull,
    AICommExecFreezeTicksMax, AICommExecFreezeTicksMaxTick, AICommExecFreezeTicksAvg, AICommExecFreezeTicksCount,
    ComplexMessageCount, LogicFreezeTimeAvg, LogicFreezeTimeCount, LogicFreezeTimeAvgFull, LogicFreezeTimeMax,
    LogicFreezeTimeMaxTick,
}

/// <summary>Names of floating parameters.</summary>
public enum CEParamNameF
{
    /// <summary>
    /// The F sets ValueF apart from the integer name Value.
    /// </summary>
    ValueF, PriceValue, ScreenDpi, AudioDspTime, GyroscopeUpdateInterval,
}

/// <summary>Names of date parameters.</summary>
public enum CEParamNameD
{
    /// <summary>
    /// As the only member it is also the default of the enumeration, so a key that was never set
    /// can't be told from ClientTime.
    /// </summary>
    ClientTime,
}

/// <summary>Names of boolean parameters.</summary>
public enum CEParamNameB
{
    /// <summary>
    /// Only yes-or-no values belong here; a size or level of the same device, such as
    /// GraphicsMemorySize, goes to CEParamNameI.
    /// </summary>
    ScreenFullScreen, Debug, SocketSupportsIPv4, SocketSupportsIPv6, GraphicsMultiThreaded, GraphicsUVStartsAtTop,
    Supports3DTextures, Supports2DArrayTextures, Supports3DRenderTextures, SupportsCubemapArrayTextures,
    SupportsAccelerometer, SupportsComputeShaders, SupportsGyroscope, SupportsImageEffects, SupportsInstancing,
    SupportsLocationService, SupportsRenderToCubemap, SupportsSparseTextures, UsesReversedZBuffer, SupportsShadows,
    SupportsRawShadowDepthSampling, SupportsMotionVectors, SupportsVibration, SupportsAudio, IsAdvertisingInfoReady,
    AdvertisingTrackingEnabled, IOSAdvertisingTrackingEnabled, CompensateSensors, MultiTouchEnabled, TouchSupported,
    TouchPressureSupported, SimulateMouseWithTouches, StylusTouchSupported, CompassEnabled, GyroscopeEnabled,
    ShadowsEnabled, CloudsEnabled, SoundsEnabled, MusicEnabled, SocialIsOnceAuthAllowed, SocialIsWasAuth,
    SocialLoadedFromCache, SocialIsAuth, IsFromCache, IsProduction, IsTrueTester, IsZipped, IsIgnored,
    IsFastExecution, IsInitialized, IsPvE, HaveAlliedPlayers, IsTimeSynced, IsSandbox, IsExpected,
}
