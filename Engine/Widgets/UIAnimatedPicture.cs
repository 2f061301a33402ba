/*
 * Decodes an animated picture frame by frame into one texture and shows that on the object's
 * UITexture. Both ways to play end in the overload that takes bytes, which clears the old state,
 * opens a codec and draws frame 0; OnUpdate then moves on when a frame's time is over. Codec and
 * texture belong to this component, which has to free both.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>Plays a GIF on the <see cref="UITexture"/> of its object.</summary>
public sealed class UIAnimatedPicture : SceneComponent
{
    // Files that name no time mean the usual one.
    const int UsualFrameTime = 100, ShortestFrameTime = 20;

    const string Download = "download";

    SKCodec? codec;
    Texture2D? picture;
    int frame;
    float nextFrameTime;

    /// <summary>Played when the object is shown.</summary>
    public string LoadOnEnableUrl { get; set; } = "";

    public void Play(string url)
    {
        StopRoutine(Download);
        StartRoutine(Load(url), Download);
    }

    /// <summary>Something else than a picture shows nothing.</summary>
    public void Play(ReadOnlySpan<byte> gif)
    {
        Clear();
        codec = Texture2D.OpenPicture(gif);
        if (codec == null)
            return;
        picture = new(codec.Info.Width, codec.Info.Height) { Name = "animated" };
        frame = 0;
        ShowFrame();
        if (GetComponent<UITexture>().IsAlive(out UITexture? target))
            target.MainTexture = picture;
    }

    public void Clear()
    {
        StopRoutine(Download);
        codec?.Dispose();
        codec = null;
        if (picture == null)
            return;
        // A texture that somebody else has set in the meantime stays.
        if (GetComponent<UITexture>().IsAlive(out UITexture? target) && target.MainTexture == picture)
            target.MainTexture = null;
        SceneObject.DestroyNow(picture);
        picture = null;
    }

    internal override void WhenEnabled()
    {
        if (!string.IsNullOrEmpty(LoadOnEnableUrl))
            Play(LoadOnEnableUrl);
    }

    internal override void WhenDestroyed()
    {
        base.WhenDestroyed();
        codec?.Dispose();
        SceneObject.DestroyNow(picture);
    }

    protected override void OnUpdate()
    {
        // A single frame has nothing to move on to. At most one frame is taken per update, so a
        // late update delays the animation instead of skipping frames, which build on each other.
        if (codec == null || codec.FrameCount < 2 || Clock.RealTime < nextFrameTime)
            return;
        frame = (frame + 1) % codec.FrameCount;
        ShowFrame();
    }

    System.Collections.IEnumerator Load(string url)
    {
        using var request = new WebRequest(url);
        request.Send();
        yield return request;
        if (request.ErrorText == null)
            Play(request.Bytes);
        else
            EngineLog.Write(LogKind.Warning, $"{url}: {request.ErrorText}", this);
    }

    /// <summary>Most frames only hold what has changed; the decoder goes on from the pixels of the one before.</summary>
    void ShowFrame()
    {
        // Durations are in milliseconds: 0 becomes 100, 10 is raised to 20, and 20 sets the next
        // change 0.02 seconds from now.
        SKCodecFrameInfo[] frames = codec!.FrameInfo;
        int time = frame < frames.Length && frames[frame].Duration > 0 ? frames[frame].Duration : UsualFrameTime;
        nextFrameTime = Clock.RealTime + Math.Max(time, ShortestFrameTime) / 1000f;
        // The decoder writes straight into the texture's array, which must not move meanwhile.
        GCHandle pixels = GCHandle.Alloc(picture!.Pixels, GCHandleType.Pinned);
        var format = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        // The pixels may serve as a base only if they hold the very frame required: frame 3 that
        // requires 2 passes 2, but if it requires 0 it passes -1 and the codec decodes what it
        // needs itself.
        codec.GetPixels(format, pixels.AddrOfPinnedObject(),
            new SKCodecOptions(frame, frame == 0 || frames[frame].RequiredFrame != frame - 1 ? -1 : frame - 1));
        pixels.Free();
        picture.Changed(new(0, 0, picture.Width, picture.Height));
    }
}
