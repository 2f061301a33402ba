namespace com.stonecrow.vyr.gui;

/// <summary>How the caption of a button looks when it is chosen and when it isn't. A white outline means none.</summary>
public sealed record BtnColorCfg(Color SelectCol, Color SelectLineCol, Color NormalCol, Color NormalLineCol, int NormalFontSize, int SelectFontSize);

public static partial class UIHelper
{
    private static readonly Color noOutline = Color.White;

    private static readonly Dictionary<string, BtnColorCfg> btnColorConfig = new()
    {
        ["DropDown"] = new(new(1, 0.953f, 0.631f), noOutline, new(0.792f, 0.8f, 0.792f), noOutline, 24, 26),
        ["Tab"] = new(new(1, 0.976f, 0.859f), new(0.192f, 0.188f, 0.114f), new(0.506f, 0.572f, 0.537f), noOutline, 24, 26),
        ["Tab2"] = new(new Color32(243, 243, 236), noOutline, new Color32(110, 128, 127), noOutline, 24, 26),
        ["Tab3"] = new(Color.White, noOutline, new Color32(143, 143, 143), noOutline, 24, 26),
        ["Tab4"] = new(new Color32(236, 246, 255), noOutline, new Color32(123, 130, 131), noOutline, 20, 22),
        ["Tab5"] = new(new Color32(238, 236, 231), noOutline, new Color32(152, 152, 144), noOutline, 16, 18),
    };

    public static void SetBtnSelectColor(SceneComponent button, bool isSelect, string type = "DropDown")
    {
        if (!button.GetComponentInChildren<UILabel>().IsAlive(out var label))
            return;
        var style = btnColorConfig.GetValueOrDefault(type) ?? btnColorConfig["DropDown"];
        (label.Color, label.EffectColor, label.FontSize) =
            isSelect ? (style.SelectCol, style.SelectLineCol, style.SelectFontSize) : (style.NormalCol, style.NormalLineCol, style.NormalFontSize);
        label.Effect = label.EffectColor == noOutline ? LabelEffect.None : LabelEffect.Outline;
    }

    public static void SetChildText(SceneComponent parent, string childName, string text)
    {
        if (parent.FindEx(childName).IsAlive(out var child) && child.GetComponent<UILabel>().IsAlive(out var label))
            label.Text = text;
    }

    public static void SetUIGray(SceneComponent target, bool isGray, bool inludeLabel = false)
    {
        if (isGray)
            target.SceneObject.GetComponentOrAdd<UIGray>().SetGray(inludeLabel);
        else if (target.GetComponent<UIGray>().IsAlive(out var gray))
            gray.SetNormal(inludeLabel);
    }

    public static void SetSpriteByUrl(SceneComponent com, string url) => DownLoadTextureByUrl(url, (texture, _) =>
    {
        if (com == null || !com.GetComponent<UITexture>().IsAlive(out var widget))
            return;
        widget.SetActive(texture != null);
        widget.MainTexture = texture;
    });

    /// <summary>Whether the text is an address from which a picture or file can be fetched.</summary>
    internal static bool IsWebAddress(string? text) => Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    public static void DownLoadTextureByUrl(string url, Action<Texture2D?, string> callback) => DownLoadUtil.DownloadTexture(url, callback);

    /// <summary>A hidden one begins when it is shown.</summary>
    public static void DownloadAndPlayGif(SceneComponent com, string url)
    {
        if (!com.GetComponent<UIAnimatedPicture>().IsAlive(out var player))
            return;
        player.LoadOnEnableUrl = url;
        if (com.SceneObject.ActiveInHierarchy)
            player.Play(url);
    }

    public static void ClearGif(SceneComponent com)
    {
        if (!com.GetComponent<UIAnimatedPicture>().IsAlive(out var player))
            return;
        player.LoadOnEnableUrl = "";
        player.Clear();
    }

    public static void SetPanelSize(SceneComponent com, float sizeX)
    {
        if (com.GetComponent<UIPanel>().IsAlive(out var panel))
            panel.Anchors.Right.Absolute = (int)sizeX;
    }

    public static bool IsPivotLeft(SceneComponent com) =>
        com.GetComponent<UIWidget>().IsAlive(out var widget) && widget.Pivot is UIPivot.TopLeft or UIPivot.Left or UIPivot.BottomLeft;

    /// <summary>Whether a list shows its end, or would within that distance.</summary>
    public static bool IsInBottom(SceneComponent com, float distanceForAutoScrolling)
    {
        if (!com.GetComponent<UIScrollView>().IsAlive(out var view) || view.Panel == null)
            return true;
        var region = view.Panel.FinalClipRegion;
        return view.ContentBounds.Min.Y + distanceForAutoScrolling > region.Y - (region.W == 0 ? Display.Height : region.W) / 2;
    }

    /// <summary>Moves a window so that its box, which has just followed a new text, stands in the middle.</summary>
    public static void CenterOn(this Transform window, Transform box)
    {
        foreach (var area in box.GetComponentsInChildren<UIArea>())
            area.UpdateAnchors();
        window.LocalPosition = -UIWidget.RelativeBounds(window, box).Center;
    }

    /// <summary>Whether the pointer is on this object or on one below it.</summary>
    public static bool IsUnderPointer(this Transform tree) => Pointer.Hovered != null && Pointer.Hovered.Transform.IsChildOf(tree);
}
