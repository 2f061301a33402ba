/*
 * Defines the contract between VoiceSDK and a platform's voice service: modes, handler shapes and
 * the engine itself. A method's result says only whether a request was accepted; the outcome of
 * joining, uploading or recognizing follows as an event during Poll, so Poll has to be called
 * regularly.
 */
namespace com.stonecrow.vyr.platform;

public enum VoiceMode
{
    /// <summary>
    /// Starting at -1 makes RealTime 0, Messages 1 and Translation 2.
    /// </summary>
    None = -1,
    RealTime,
    Messages,
    Translation,
}

/// <summary>
/// Event codes are not method results: an applied key is reported as VoiceSDK.KeyAppliedCode, which
/// is 7, not as 0.
/// </summary>
public delegate void VoiceCodeHandler(int code);

public delegate void VoiceRoomHandler(int code, string roomName, int memberId);

public delegate void VoiceMemberHandler(int memberId, bool isSpeaking);

public delegate void VoiceFileHandler(int code, string filePath, string fileId);

public delegate void VoiceTextHandler(int code, string fileId, string text);

/// <summary>A service for voice rooms and spoken messages. Results are 0 for success; events come from <see cref="Poll"/>.</summary>
public interface IVoiceEngine
{
    event VoiceRoomHandler? RoomJoined;
    event VoiceRoomHandler? RoomLeft;
    event VoiceMemberHandler? MemberSpeaking;
    event VoiceCodeHandler? KeyApplied;
    event VoiceFileHandler? FileUploaded;
    event VoiceFileHandler? FileDownloaded;
    event VoiceFileHandler? PlaybackFinished;
    event VoiceTextHandler? SpeechRecognized;
    event VoiceCodeHandler? PlayerReported;

    int Init(string appId, string appKey, string openId);
    int SetMode(VoiceMode mode);
    void Poll();
    void SetPaused(bool isPaused);
    int JoinTeamRoom(string roomName, int msTimeout);
    int QuitRoom(string roomName, int msTimeout);
    int SetMic(bool isOpen);
    int SetSpeaker(bool isOpen);
    int ForbidMemberVoice(int member, bool isMuted, string roomName);
    int ApplyMessageKey(int msTimeout);
    int StartRecording(string path);
    int StopRecording();
    int Upload(string path, int msTimeout);
    int Download(string fileId, string path, int msTimeout);
    int Play(string path);
    int StopPlaying();
    float GetDuration(string path);
    int SpeechToText(string fileId, int language, int msTimeout);
    int EnableCivilVoice(bool isEnabled);
    int SetReportBufferTime(int seconds);
    /// <summary>
    /// The two arrays run in parallel: openIds[i] and memberIds[i] belong to one player, and count
    /// is their common length.
    /// </summary>
    int SetReportedPlayerInfo(string[] openIds, int[] memberIds, int count);
    int ReportPlayer(string[] openIds, int count, string info);
}
