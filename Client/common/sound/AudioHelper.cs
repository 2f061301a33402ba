/*
 * Turns enumeration members or names into ids, checks the player's switches and passes the request
 * on to the engine's Audio. Its static state is the controller kept for the whole run, the
 * controllers added for a scene, the parent of the scene's sounds, the count of limited sounds and
 * the one tracked piece of music. InitializeScene has to run before a scene's sounds, as it sets
 * the parent, clears the count and lets limited sounds through. DeinitializeScene takes down what
 * belongs to the scene.
 */
namespace com.stonecrow.vyr.sounds;

/// <summary>Each is the template "AudioController" followed by its name.</summary>
public enum AdditionalAudioControllerType
{
    CommonSounds, MainSounds, BattleSounds, CommonMusics, MainMusics, BattleMusics, BattleVoicesConf, BattleVoicesResist, BattleVoicesEvolver,
}

/// <summary>
/// The one door to sounds and music; it minds the player's switches. A sound is a member of <see cref="AudioFile"/> or its name.
/// Times are seconds; a fade-out of 0 cuts at once, a negative one is the sound's own.
/// </summary>
public static class AudioHelper
{
    public const int PlayAudioMaxCount = 20;
    private const string MusicCategory = "CatMusic";

    /// <summary>
    /// Holds the clones made by AddAdditionalController, which are destroyed when they are removed
    /// or the scene ends.
    /// </summary>
    private static readonly Dictionary<AdditionalAudioControllerType, SceneObject> m_additionalAudioControllers = [];
    private static SceneObject? m_audioControllerInstance;
    private static Transform? m_audioParentObject;
    /// <summary>
    /// Limited sounds now playing. PlayLimitedSound raises it and the Stopped handler lowers it, so
    /// whoever detaches that handler must correct the count as well.
    /// </summary>
    private static int m_playAudioCount;
    private static bool m_playAudioNegativeCountSuppressError;
    private static PlayingSound? m_musicAudioObject;

    /// <summary>Off while a battle catches up, when a minute's shots would sound at once.</summary>
    public static bool IsLimitedSoundEnabled { get; set; }

    /// <summary>Makes the controller that all scenes share, once a run.</summary>
    public static void Initialize(SceneObject? commonController)
    {
        // A call with null does not use up the one chance; a later call with a controller still
        // works.
        if (m_audioControllerInstance != null || commonController == null)
            return;
        m_audioControllerInstance = SceneObject.Clone(commonController);
        SceneObject.KeepOverScenes(m_audioControllerInstance);
    }

    public static void InitializeScene(Transform soundNode)
    {
        m_audioParentObject = soundNode;
        IsLimitedSoundEnabled = true;
        m_playAudioCount = 0;
        m_playAudioNegativeCountSuppressError = false;
    }

    /// <summary>The music plays on.</summary>
    public static void DeinitializeScene()
    {
        // Cut at once and not faded, so that no sound is still fading when its controller is
        // destroyed below.
        StopSounds(0);
        foreach (var controller in m_additionalAudioControllers.Values)
            SceneObject.Destroy(controller);
        m_additionalAudioControllers.Clear();
        m_audioParentObject = null;
    }

    public static void AddAdditionalController(AdditionalAudioControllerType type)
    {
        // A second clone would overwrite the entry and leave the first with nobody to destroy it.
        if (GetAdditionalController(type) != null)
            return;
        var name = "AudioController" + type;
        if (Templates.Find(name).IsAlive(out var template))
            m_additionalAudioControllers[type] = SceneObject.Clone(template);
        else
            SCDebug.Error($"Audio controller prefab is not found (type={type}, prefabName={name})", "Audio controller prefab is not found");
    }

    public static void RemoveAdditionalController(AdditionalAudioControllerType type)
    {
        if (m_additionalAudioControllers.Remove(type, out var controller))
            SceneObject.Destroy(controller);
    }

    public static SceneObject? GetAdditionalController(AdditionalAudioControllerType type) => m_additionalAudioControllers.GetValueOrDefault(type);

    public static PlayingSound? PlaySound(string audioId, Vector3 position = default, float volume = 1, float delay = 0, float startTime = 0)
    {
        if (!ClientContext.Quality.Sounds)
            return null;
        // A failing sound is logged and must not break the game code that asked for it. Callers
        // get null for this as well as for sounds switched off.
        try
        {
            return Audio.Play(audioId, position, m_audioParentObject, volume, delay, startTime);
        }
        catch (Exception error)
        {
            SCDebug.Exception("Exception during play sound", error);
            return null;
        }
    }

    /// <summary>Plays the first of the two that a controller knows.</summary>
    public static PlayingSound? PlaySound(string? audioId, string? reserveAudioId,
        Vector3 position = default, float volume = 1, float delay = 0, float startTime = 0)
    {
        // The reserve counts only if the first id is empty or unknown. If neither is known the
        // result is null, with nothing logged.
        var known = IsKnown(audioId) ? audioId : IsKnown(reserveAudioId) ? reserveAudioId : null;
        return known == null ? null : PlaySound(known, position, volume, delay, startTime);
    }

    public static PlayingSound? PlaySound<T>(T sound, Vector3 position = default, float volume = 1, float delay = 0, float startTime = 0)
        where T : notnull => PlaySound(Ids<T>.Of(sound), position, volume, delay, startTime);

    public static PlayingSound? PlaySound<T>(T sound, float volume, float delay = 0, float startTime = 0)
        where T : notnull => PlaySound(Ids<T>.Of(sound), Vector3.Zero, volume, delay, startTime);

    /// <summary>For what may happen a hundred times at once: at most <see cref="PlayAudioMaxCount"/> of these play.</summary>
    public static PlayingSound? PlayLimitedSound<T>(T sound, Vector3 position = default, float volume = 1, float delay = 0, float startTime = 0)
        where T : notnull
    {
        if (!ClientContext.Quality.Sounds || !IsLimitedSoundEnabled || m_playAudioCount >= PlayAudioMaxCount)
            return null;
        var playing = Audio.Play(Ids<T>.Of(sound), position, m_audioParentObject, volume, delay, startTime);
        if (playing == null)
            return null;
        // Counted only once a sound has really started, because only then can Stopped take it off
        // the count again.
        playing.Stopped += OnStopPlay;
        m_playAudioCount++;
        return playing;
    }

    /// <summary>A track that plays already goes on.</summary>
    public static void PlayMusic<T>(T music, float volume = 1, float delay = 0, float startTime = 0)
        where T : notnull
    {
        var id = Ids<T>.Of(music);
        if (!ClientContext.Quality.Music || IsTracked(id))
            return;
        // This also clears the field, so the null check below tells whether the new track started
        // and cannot be misled by the old one.
        StopTrackedMusic(-1);
        // A track that is to end with the scene hangs under the scene's sound node; another gets
        // no parent, so it can outlast the scene.
        if (Audio.Find(id) is { } item)
            m_musicAudioObject = Audio.PlayMusic(id, volume, delay, startTime, item.IsDestroyedOnSceneLoad ? m_audioParentObject : null);
        if (m_musicAudioObject == null)
            SCDebug.Error("Sound was not played", new ClientEventPairList { { CEParamNameS.SoundName, id } });
    }

    public static void PlayMainMenuMusic() => PlayMusic(AudioFile.MainMusic.ItemMusicMenu);

    public static void StopMusic(float fadeOut = 0)
    {
        Audio.StopMusic(fadeOut);
        // The track must be forgotten too, or PlayMusic would take it for still playing and refuse
        // to start it again.
        StopTrackedMusic(fadeOut);
    }

    public static void StopSound<T>(T sound, float fadeOut = -1)
        where T : notnull
    {
        var id = Ids<T>.Of(sound);
        Audio.Stop(id, fadeOut);
        if (IsTracked(id))
            StopTrackedMusic(fadeOut);
    }

    /// <summary>All but the music.</summary>
    public static void StopSounds(float fadeOut = -1) => StopSoundsByFilter(fadeOut, sound => sound.Category != MusicCategory);

    public static void StopAll(float fadeOut = 0)
    {
        StopMusic(fadeOut);
        StopSoundsByFilter(fadeOut, _ => true);
    }

    private static void StopSoundsByFilter(float fadeOut, Func<PlayingSound, bool> filter)
    {
        // The loop detaches the handlers that would count down, so the count is cleared by hand.
        m_playAudioCount = 0;
        foreach (var sound in Audio.Playing.Where(sound => sound != null && filter(sound)))
        {
            // Detached before stopping: with the count already at 0, five limited sounds would
            // otherwise each push it below zero and cause a false error. Other listeners are not
            // told of this stop either.
            sound.Stopped = null;
            sound.CompletelyPlayed = null;
            sound.Stop(fadeOut);
        }
    }

    private static bool IsKnown(string? audioId) => !string.IsNullOrEmpty(audioId) && Audio.IsValid(audioId);

    private static bool IsTracked(string audioId) => m_musicAudioObject != null && m_musicAudioObject.Id == audioId;

    private static void StopTrackedMusic(float fadeOut)
    {
        var music = m_musicAudioObject;
        m_musicAudioObject = null;
        if (music != null)
            music.Stop(fadeOut);
    }

    private static void OnStopPlay(PlayingSound sound)
    {
        if (--m_playAudioCount >= 0)
            return;
        // Left at -1, the count would let 21 limited sounds play instead of 20. The error is
        // logged once, until the next InitializeScene.
        m_playAudioCount = 0;
        if (!m_playAudioNegativeCountSuppressError)
            SCDebug.Error("A negative number of sounds");
        m_playAudioNegativeCountSuppressError = true;
    }

    /// <summary>The names of an enumeration's members, without garbage for each shot.</summary>
    private static class Ids<T>
        where T : notnull
    {
        /// <summary>
        /// Each T has its own dictionary, and ToString runs only the first time a value is asked
        /// for. A text passed as T comes back as itself.
        /// </summary>
        private static readonly Dictionary<T, string> names = [];

        public static string Of(T sound) => names.TryGetValue(sound, out var name) ? name : names[sound] = sound.ToString()!;
    }
}
