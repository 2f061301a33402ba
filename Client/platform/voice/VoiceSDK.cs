/*
 * Wraps the platform's voice engine in static calls that can be made whether or not there is one.
 * Init must come first: it takes the engine and drops it again if it fails to start, after which
 * Enable is false. Update has to run regularly, since the listeners are called from the engine's
 * Poll. A spoken message goes through StartRecord, StopRecord and UploadRecord on one side, and
 * DownloadRecord and PlayRecord on the other.
 */
namespace com.stonecrow.vyr.platform;

/// <summary>Voice rooms and spoken messages. Without an engine everything answers -1 or does nothing.</summary>
public static class VoiceSDK
{
    /// <summary>
    /// These two codes arrive in events, unlike the methods' results, where 0 is success.
    /// </summary>
    public const int KeyAppliedCode = 7;
    public const int UploadedCode = 11;

    private const int NoEngine = -1;
    private const int MicrophoneError = 12291;
    private const int minTimeout = 5000;
    private const int maxTimeout = 60000;

    private static IVoiceEngine? sVoiceEngine;

    public static bool Enable => sVoiceEngine != null;

    public static VoiceMode sMode { get; private set; } = VoiceMode.None;

    public static string RoomName { get; set; } = "";

    /// <summary>
    /// One fixed path shared by recording, upload and duration, so UploadRecord and
    /// GetRecordDuration concern whatever was recorded there last.
    /// </summary>
    private static string RecordingFilePath => Path.Combine(Folders.Data, "RecordFile.data");

    /// <summary>
    /// Kept apart from the recording, so a download does not overwrite the player's own message.
    /// PlayRecord plays this file, not the recording.
    /// </summary>
    private static string DownloadFilePath => Path.Combine(Folders.Data, "DownloadFile.data");

    public static void Init(string openID)
    {
        // The field is set before the engine has started and goes back to null on any result but
        // 0, so later calls take the path without an engine.
        sVoiceEngine = PlatformServices.Voice;
        if (sVoiceEngine == null)
            SCDebug.Info("There is no voice chat on this platform");
        else if (Checked("Init", sVoiceEngine.Init(ClientConfiguration.VoiceAppId, ClientConfiguration.VoiceAppKey, openID)) != 0)
            sVoiceEngine = null;
    }

    public static int SetMode(VoiceMode mode)
    {
        // sMode follows only a successful change; after a failure, or without an engine, it still
        // names the previous mode.
        var result = Checked("SetMode", sVoiceEngine?.SetMode(mode));
        if (result == 0)
            sMode = mode;
        return result;
    }

    public static void Update() => sVoiceEngine?.Poll();

    public static void OnApplicationPause(bool pause) => sVoiceEngine?.SetPaused(pause);

    /// <summary>
    /// The ?? applies only when there is no engine; the engine's own error codes reach the caller
    /// unchanged.
    /// </summary>
    public static int JoinTeamRoom(string roomName, int msTimeout) => sVoiceEngine?.JoinTeamRoom(roomName, Limit(msTimeout)) ?? NoEngine;

    public static int QuitRoom(string roomName, int msTimeout) => sVoiceEngine?.QuitRoom(roomName, Limit(msTimeout)) ?? NoEngine;

    public static int OpenMic() => UseMicrophone("OpenMic Error", engine => engine.SetMic(true));

    /// <summary>
    /// Closing skips the permission check that OpenMic makes, so the microphone can be closed even
    /// after the permission is gone.
    /// </summary>
    public static int CloseMic() => sVoiceEngine?.SetMic(false) ?? NoEngine;

    public static int OpenSpeaker() => sVoiceEngine?.SetSpeaker(true) ?? NoEngine;

    public static int CloseSpeaker() => sVoiceEngine?.SetSpeaker(false) ?? NoEngine;

    /// <param name="bEnable">True mutes.</param>
    public static int ForbidMemberVoice(int member, bool bEnable, string roomName) => sVoiceEngine?.ForbidMemberVoice(member, bEnable, roomName) ?? NoEngine;

    public static int ApplyMessageKey(int msTimeout) => Checked("ApplyMessageKey", sVoiceEngine?.ApplyMessageKey(Limit(msTimeout)));

    public static int StartRecord() => UseMicrophone("StartRecord Error", engine => engine.StartRecording(RecordingFilePath));

    public static int StopRecord() => sVoiceEngine?.StopRecording() ?? NoEngine;

    public static int UploadRecord(int msTimeout) => sVoiceEngine?.Upload(RecordingFilePath, Limit(msTimeout)) ?? NoEngine;

    public static int DownloadRecord(string fileID, int msTimeout) => sVoiceEngine?.Download(fileID, DownloadFilePath, Limit(msTimeout)) ?? NoEngine;

    public static int PlayRecord() => sVoiceEngine?.Play(DownloadFilePath) ?? NoEngine;

    public static int StopPlayRecord() => sVoiceEngine?.StopPlaying() ?? NoEngine;

    /// <summary>
    /// Without an engine the int -1 is converted, so callers get -1f and must not take it for a
    /// length.
    /// </summary>
    public static float GetRecordDuration() => sVoiceEngine?.GetDuration(RecordingFilePath) ?? NoEngine;

    /// <summary>Leaves the engine in the mode for translation.</summary>
    public static int SpeechToText(string fileId, int language, int msTimeout)
    {
        // The request goes out whatever this returns; a failed change is only logged. For rooms or
        // messages afterwards, the caller has to set the mode again.
        SetMode(VoiceMode.Translation);
        return sVoiceEngine?.SpeechToText(fileId, language, Limit(msTimeout)) ?? NoEngine;
    }

    public static int EnableCivilVoice(bool bEnable) => sVoiceEngine?.EnableCivilVoice(bEnable) ?? NoEngine;

    public static int SetReportBufferTime(int nTimeSec) => sVoiceEngine?.SetReportBufferTime(nTimeSec) ?? NoEngine;

    public static int SetReportedPlayerInfo(string[] openIds, int[] memberIds, int count) =>
        sVoiceEngine?.SetReportedPlayerInfo(openIds, memberIds, count) ?? NoEngine;

    public static int ReportPlayer(string[] openIds, int count, string info) => sVoiceEngine?.ReportPlayer(openIds, count, info) ?? NoEngine;

    public static int GetVoiceCompleteCode(int code) => code;

    public static void AddRoomListener(VoiceRoomHandler? joined, VoiceRoomHandler? left, VoiceMemberHandler? speaking)
    {
        // A null handler adds nothing, so a caller may listen to some events only. Without an
        // engine the handlers are not kept for later, so listeners must be added after a
        // successful Init.
        sVoiceEngine?.RoomJoined += joined;
        sVoiceEngine?.RoomLeft += left;
        sVoiceEngine?.MemberSpeaking += speaking;
    }

    public static void RemoveRoomListener(VoiceRoomHandler? joined, VoiceRoomHandler? left, VoiceMemberHandler? speaking)
    {
        // Only an equal delegate is removed: pass the same method on the same object, because a
        // newly written lambda would not match.
        sVoiceEngine?.RoomJoined -= joined;
        sVoiceEngine?.RoomLeft -= left;
        sVoiceEngine?.MemberSpeaking -= speaking;
    }

    public static void AddMessageListener(VoiceCodeHandler? keyApplied, VoiceFileHandler? uploaded, VoiceFileHandler? downloaded, VoiceFileHandler? played)
    {
        sVoiceEngine?.KeyApplied += keyApplied;
        sVoiceEngine?.FileUploaded += uploaded;
        sVoiceEngine?.FileDownloaded += downloaded;
        sVoiceEngine?.PlaybackFinished += played;
    }

    public static void RemoveMessageListener(VoiceCodeHandler? keyApplied, VoiceFileHandler? uploaded, VoiceFileHandler? downloaded, VoiceFileHandler? played)
    {
        sVoiceEngine?.KeyApplied -= keyApplied;
        sVoiceEngine?.FileUploaded -= uploaded;
        sVoiceEngine?.FileDownloaded -= downloaded;
        sVoiceEngine?.PlaybackFinished -= played;
    }

    public static void AddSpeechToTextListener(VoiceTextHandler handler) => sVoiceEngine?.SpeechRecognized += handler;

    public static void RemoveSpeechToTextListener(VoiceTextHandler handler) => sVoiceEngine?.SpeechRecognized -= handler;

    public static void AddReportPlayerListener(VoiceCodeHandler handler) => sVoiceEngine?.PlayerReported += handler;

    public static void RemoveReportPlayerListener(VoiceCodeHandler handler) => sVoiceEngine?.PlayerReported -= handler;

    /// <summary>
    /// For example, 1000 becomes 5000, 6000 stays, and 90000 becomes 60000.
    /// </summary>
    private static int Limit(int msTimeout) => Math.Clamp(msTimeout, minTimeout, maxTimeout);

    private static int Checked(string operation, int? result)
    {
        // A null result means there is no engine; it becomes -1 without an error in the log. A
        // result such as 5 is logged and still returned.
        if (result is not (null or 0))
            SCDebug.Error("VoiceSDk " + operation + " fail, ret=" + result);
        return result ?? NoEngine;
    }

    private static int UseMicrophone(string failure, Func<IVoiceEngine, int> use)
    {
        // Checked at every use, as the permission can change while the game runs. A refusal gives
        // the same -1 as a missing engine, so the caller cannot tell them apart by the result.
        if (sVoiceEngine == null || !PermissionUtils.CheckSelfPermission(AndroidPermission.RECORD_AUDIO))
            return NoEngine;
        try
        {
            return use(sVoiceEngine);
        }
        catch (Exception error)
        {
            SCDebug.Exception(failure, error);
            // An exception from the engine is logged and turned into this code, so callers have
            // only a number to check.
            return MicrophoneError;
        }
    }
}
