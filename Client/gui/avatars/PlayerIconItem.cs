/*
 * Shows a player's head as a sprite, a downloaded texture or a moving picture, inside a frame that
 * may carry a particle effect. Init sets the profile id, ground and frame and then lets SetAvatar
 * choose the head; IniWithProfile feeds it from a profile. Pictures and effects arrive later, so
 * m_curDownload and lastFrameEff remember what is wanted now, and the callbacks drop anything
 * else. While it exists the item listens for two events: one redraws the player's own head, the
 * other brings a new head name for the profile shown.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>A player's head, drawn or from the web, in its frame. It follows changes of the player's own by itself.</summary>
public class PlayerIconItem : SceneComponent
{
    public const int Nobody = -1;
    /// <summary>
    /// Init turns this into UsualFrameId. Any other number, 0 included, is looked up as it is.
    /// </summary>
    public const int UsualFrame = -1;

    private const int UsualFrameId = 1000;
    private const string ComputerFrame = "601406";
    private const string m_pathPrefix = "Design/Interface/Prefab/Effect/";
    private const float EffectOverhang = 1.1f;

    [FromTemplate(Name = "sprite_back")] private UISprite m_spriteBack = null!;
    [FromTemplate(Name = "sprite_frame")] private UISprite m_spriteFrame = null!;
    [FromTemplate(Name = "sprite_avatar")] private UISprite m_spriteIcon = null!;
    [FromTemplate(Name = "tex_avatar")] private UITexture m_textureIcon = null!;
    [FromTemplate] private UIAnimatedPicture m_gifTexture = null!;
    [FromTemplate(Optional = true)] private UILabel? m_timeLabel;
    private int m_profileId = Nobody;
    /// <summary>
    /// The sprite or address last asked for, or null when no picture is awaited.
    /// </summary>
    private string? m_curDownload;
    private SceneObject? m_effect;
    /// <summary>
    /// Set as soon as an effect is wanted, before it has loaded.
    /// </summary>
    private string lastFrameEff = "";

    /// <summary>
    /// False without an active profile, even for Nobody, since a number never equals null.
    /// </summary>
    public bool IsCurPlayer => m_profileId == ClientContext.ActiveProfile?.Profile.Id;

    public int BackColliderZ
    {
        get => (int)Collider.Center.Z;
        set => Collider.Center = Collider.Center with { Z = value };
    }

    /// <summary>
    /// Clicks are caught by the ground sprite's collider, not by one on this object.
    /// </summary>
    private BoxCollider Collider => m_spriteBack.GetComponent<BoxCollider>()!;

    /// <param name="random">A computer player.</param>
    public void Init(string? spriteName, int fraction, int profile, int atlas = 0, int frameId = UsualFrame, bool random = false)
    {
        // Has to come first, because IsCurPlayer below depends on it.
        m_profileId = profile;
        m_spriteBack.SpriteName = random ? "ava_ai" : fraction == Fraction.CONFEDERATION_ID ? "ava_back_f1_01" : "ava_back_f2_01";
        if (random)
        {
            m_spriteFrame.SpriteName = ComputerFrame;
            // Makes OnDownloaded drop a picture still on its way for the player shown before.
            m_curDownload = null;
            ShowOnly(null);
            return;
        }
        ShowFrame(frameId == UsualFrame ? UsualFrameId : frameId);
        // For the player's own item the given name is ignored and the head is read from the active
        // profile, so a caller with old data can't bring back an old head.
        SetAvatar(IsCurPlayer ? HeadOf(ClientContext.ActiveProfile!.Profile.Avatar) : spriteName, atlas);
    }

    /// <summary>Without a profile the player's own. The frame is always the one that the avatar names.</summary>
    public void IniWithProfile(PublicProfile? pInfo = null, int frameId = UsualFrame)
    {
        var own = ClientContext.ActiveProfile?.Profile;
        var (avatar, fraction, id) = pInfo != null ? (pInfo.Avatar, pInfo.Fraction, pInfo.Id) : (own!.Avatar, own.Fraction, own.Id);
        Init(HeadOf(avatar), fraction.Id, id, avatar.Head.Atlas, avatar.HeadFrameId);
    }

    /// <param name="spriteName">A sprite, or the address of a picture.</param>
    public void SetAvatar(string? spriteName, int atlas = 0)
    {
        // During a download the sprite is seen with the name it had before.
        ShowOnly(m_spriteIcon);
        // Set for plain sprites too: it then no longer matches a download still under way, whose
        // late result would otherwise cover the sprite.
        m_curDownload = spriteName;
        if (UIHelper.IsWebAddress(spriteName))
        {
            UIHelper.DownLoadTextureByUrl(spriteName!, OnDownloaded);
            return;
        }
        m_spriteIcon.SpriteName = spriteName ?? "";
        GUIUtils.ResizeSprite(m_spriteIcon, 1);
    }

    /// <summary>
    /// Only an address changes the head. Any other name is not used; the sprite merely comes back
    /// as it was.
    /// </summary>
    public void UpdateUrlIcon(string spriteName)
    {
        if (UIHelper.IsWebAddress(spriteName))
            SetAvatar(spriteName);
        else
            ShowOnly(m_spriteIcon);
    }

    /// <summary>Without a listener clicks go to what lies behind.</summary>
    public void AddListener(Action<SceneObject>? callBack)
    {
        PointerListener.Of(m_spriteBack.SceneObject).Click = callBack;
        Collider.Enabled = callBack != null;
    }

    protected override void OnCreated()
    {
        EventManager.AddListener(EventID.AvatarUpddate, OnAvatarUpdate);
        EventManager.AddListener(EventID.OnGetProfileInfo, OnGetProfileInfo);
    }

    /// <summary>
    /// Takes back both listeners of OnCreated; otherwise the events would go on calling a destroyed
    /// item.
    /// </summary>
    protected override void OnDestroyed()
    {
        EventManager.SafeRemoveListener(EventID.AvatarUpddate, OnAvatarUpdate);
        EventManager.SafeRemoveListener(EventID.OnGetProfileInfo, OnGetProfileInfo);
    }

    private static string HeadOf(Avatar avatar) => string.IsNullOrEmpty(avatar.HeadName) ? avatar.Head.Name : avatar.HeadName;

    private void ShowOnly(SceneComponent? head)
    {
        m_spriteIcon.SetActive(head == m_spriteIcon);
        m_textureIcon.SetActive(head == m_textureIcon);
        m_gifTexture.SetActive(head == m_gifTexture);
    }

    /// <summary>What is no still picture may be a moving one.</summary>
    private void OnDownloaded(Texture2D? texture, string url)
    {
        // While the picture loaded, the item may have been destroyed or given another head.
        if (this == null || url != m_curDownload)
            return;
        m_curDownload = null;
        m_textureIcon.MainTexture = texture;
        ShowOnly(texture != null ? m_textureIcon : m_gifTexture);
        if (texture == null)
            UIHelper.DownloadAndPlayGif(m_gifTexture, url);
    }

    private void ShowFrame(int frameId)
    {
        var frame = HeadProxy.GetItemData(frameId);
        m_spriteFrame.SpriteName = frame.icon;
        // The removal must stand first in the condition, since it also clears the old effect when
        // the new frame has none. The name goes along with the load so that LoadCallBack can tell
        // whether it is still wanted.
        if (TryRemoveFrameEffect(frame.avatareffect) && frame.avatareffect != "")
            ResourceMgr.Instance.LoadAssetAsync($"{m_pathPrefix}{frame.avatareffect}.prefab", template => LoadCallBack(template, frame.avatareffect));
        // Only frames marked with istimestamp show when they were acquired; an unknown time leaves
        // the label empty.
        int acquired = frame.istimestamp != 0 ? HeadProxy.GetAcquireTimestamp(frameId) : 0;
        if (m_timeLabel != null)
            m_timeLabel.Text = acquired != 0 ? GUIUtils.FormatTimestamp(acquired, "-") : "";
    }

    /// <summary>False when that effect is shown already, or on its way.</summary>
    private bool TryRemoveFrameEffect(string effect)
    {
        if (effect == lastFrameEff)
            return false;
        SceneObject.Destroy(m_effect);
        lastFrameEff = effect;
        return true;
    }

    private void LoadCallBack(EngineObject? loaded, string effect)
    {
        // Going from effect a to b and back to a starts two loads of a. Both match the wanted
        // name, so the test of m_effect keeps the second from being added on top of the first.
        if (this == null || m_effect != null || effect != lastFrameEff || loaded is not SceneObject template)
            return;
        m_effect = LoomTools.AddChild(m_spriteFrame.SceneObject, template)!;
        // Scales by the item's size relative to the root, and a tenth more: a world scale of 0.005
        // under a root of 0.01 gives 0.5 * 1.1 = 0.55.
        m_effect.AddComponent<MyParticleScaler>().ScalePaticles(Transform.WorldScale.X * EffectOverhang / Transform.Root.WorldScale.X, false);
    }

    private void OnAvatarUpdate(Dictionary<string, object?>? args)
    {
        if (IsCurPlayer)
            IniWithProfile();
    }

    private void OnGetProfileInfo(Dictionary<string, object?>? args)
    {
        // An answer for another profile, or one with an empty head name, leaves the picture alone.
        if (args?.GetValueOrDefault("profileId") is int id && id == m_profileId && args.GetValueOrDefault("headName") is string { Length: > 0 } head)
            SetAvatar(head);
    }
}
