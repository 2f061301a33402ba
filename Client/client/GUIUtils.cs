/*
 * Turns durations, dates and numbers into texts, fits sprites to given sizes and computes sort
 * keys for lists. Localized durations are split by TimeSpan, and the greatest unit above zero
 * picks the text id; the clock forms do their own division in FormatClock. The resize methods
 * share one path: TryGetSize reads the picture's measures, the method works out a size that keeps
 * the proportions, and SetSize stores it. The only state kept between calls is the dpi, which
 * GetDpi reads once.
 */
namespace com.stonecrow.vyr.client.utils;

/// <summary>What the windows share: texts of times and numbers, sizes of sprites, orders of lists.</summary>
public static class GUIUtils
{
    public const float DefaultDpi = 160;
    public const string SpriteNameGold = "ico_gold";
    public const string SpriteNameCredits = "ico_$";
    public const string SpriteNameTokens = "ico_token";

    private const int LogicTicksPerSecond = 10;
    private const int IdsPerFaction = 1_000_000;
    private const int IdsPerOrder = 1000;

    /// <summary>
    /// Null until GetDpi has run for the first time.
    /// </summary>
    private static float? m_dpi;

    /// <summary>The two greatest units of the duration that follow each other.</summary>
    public static string FormatLocalizedTime(int seconds)
    {
        // Smaller units are cut off, not rounded: 93784 seconds are 1 day, 2 hours, 3 minutes and
        // 4 seconds, and show as 1 day and 2 hours.
        var time = TimeSpan.FromSeconds(seconds);
        if (time.Days > 0)
            return Format(LocalizationStringIds.S99, time.Days, time.Hours);
        if (time.Hours > 0)
            return Format(LocalizationStringIds.S98, time.Hours, time.Minutes);
        return time.Minutes > 0
            ? Format(LocalizationStringIds.S97, time.Minutes, time.Seconds)
            : Format(LocalizationStringIds.S96, time.Seconds);
    }

    /// <summary>The greatest unit of the duration.</summary>
    public static string FormatLocalizedTime1Component(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        return Format1Component(time, time.Days, time.Hours, time.Minutes);
    }

    /// <summary>The greatest unit of the duration, rounded by the next one.</summary>
    public static string FormatLocalizedTime1ComponentRounded(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        // Each unit goes up by one only when the next one is past its half: 1 hour 30 minutes
        // stays 1, 1 hour 31 minutes gives 2. The unrounded time goes along because it decides
        // which unit is shown.
        return Format1Component(
            time,
            time.Days + ConvertUtils.ToInt(time.Hours > 12),
            time.Hours + ConvertUtils.ToInt(time.Minutes > 30),
            time.Minutes + ConvertUtils.ToInt(time.Seconds > 30));
    }

    public static string FormatTimeHours(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        // Below a day only whole hours count, so 3599 seconds show as 0 hours.
        return time.Days > 0 ? Format(LocalizationStringIds.S99, time.Days, time.Hours) : Format(LocalizationStringIds.S94, time.Hours);
    }

    /// <summary>As 5:07 or 1:05:07.</summary>
    public static string FormatTime(int seconds) => FormatClock(seconds, "{0}:{1:D2}", "{0}:{1:D2}:{2:D2}");

    /// <summary>As 05:07 or 01:05:07.</summary>
    public static string FormatTimeTimeTicks(int seconds) => FormatClock(seconds, "{0:D2}:{1:D2}", "{0:D2}:{1:D2}:{2:D2}");

    /// <summary>Year, month and day of a Unix time.</summary>
    public static string FormatTimestamp(long timeStamp, string split)
    {
        var date = ConvertTimestamp(timeStamp);
        // Month and day aren't padded, so with "-" the fifth of March 2020 reads 2020-3-5. The
        // date is that of the local time zone and can differ from the UTC one.
        return string.Format("{0}{3}{1}{3}{2}", date.Year, date.Month, date.Day, split);
    }

    /// <summary>The local time of a Unix time.</summary>
    public static DateTime ConvertTimestamp(long timestamp) => DateTime.UnixEpoch.AddSeconds(timestamp).ToLocalTime();

    /// <summary>
    /// Rounds up, so a countdown shows 0 only when no tick is left: 1 tick gives 1 second, 11 ticks
    /// give 2.
    /// </summary>
    public static int ConvertTicksToSeconds(int ticks) => DivCeiling(ticks, LogicTicksPerSecond);

    public static int ConvertTicksToSeconds(float ticks) => (int)MathF.Ceiling(ticks / LogicTicksPerSecond);

    /// <summary>
    /// 21 by 10 is 2 with remainder 1, so 3. A negative dividend needs no extra step, since integer
    /// division already cuts towards zero: -5 by 10 gives 0. The divider must be positive.
    /// </summary>
    public static int DivCeiling(int dividend, int divider) => dividend / divider + ConvertUtils.ToInt(dividend % divider > 0);

    /// <summary>Consumption counts as positive, so what a building yields gets a plus.</summary>
    public static string FormatEnergy(int value) => value >= 0 ? ConvertUtils.IntToStr(value) : (-(long)value).ToString("+#");

    public static float GetDpi()
    {
        if (m_dpi is { } known)
            return known;
        var dpi = Display.Dpi;
        // A display that reports 0 counts as one of the default density, which also keeps GetScale
        // from becoming 0. The value stays for the rest of the run, so a later change of display
        // isn't noticed.
        m_dpi = MathF.Abs(dpi) < 0.0001f ? DefaultDpi : dpi;
        return m_dpi.Value;
    }

    public static float GetTargetDpi() => GetDpi();

    /// <summary>
    /// A display of 320 dpi gives 2.
    /// </summary>
    public static float GetScale() => GetDpi() / DefaultDpi;

    /// <summary>Gives the sprite the size of its picture times a factor. The picture, or null where there is none.</summary>
    public static AtlasSprite? ResizeSprite(UISprite sprite, float scaleFactor)
    {
        // Without a picture the sprite keeps the size it had; the other resize methods do the
        // same.
        if (!TryGetSize(sprite, out var picture, out var width, out var height))
            return null;
        SetSize(sprite, Round(width * scaleFactor), Round(height * scaleFactor));
        return picture;
    }

    /// <param name="maxHeight">No limit when negative.</param>
    public static AtlasSprite? ResizeSpriteByFixWidth(UISprite sprite, float fixWidth, float maxHeight)
    {
        if (!TryGetSize(sprite, out var picture, out var width, out var height))
            return null;
        // A picture of 200 by 100 with a fixed width of 100 gets the height 50. The float operand
        // keeps this from being an integer division.
        var newHeight = Round(fixWidth / width * height);
        // The limit goes before the fixed width: with a maximum height of 40 the same picture
        // becomes 80 by 40. Zero is a real limit, only negative numbers switch it off.
        if (maxHeight >= 0 && newHeight > maxHeight)
            SetSize(sprite, Round(maxHeight / height * width), (int)maxHeight);
        else
            SetSize(sprite, (int)fixWidth, newHeight);
        return picture;
    }

    /// <param name="maxWidth">No limit when negative.</param>
    public static AtlasSprite? ResizeSpriteByFixHeight(UISprite sprite, float fixHeight, float maxWidth)
    {
        if (!TryGetSize(sprite, out var picture, out var width, out var height))
            return null;
        // The mirror of the fixed width: 200 by 100 at a fixed height of 50 is 100 wide, and a
        // maximum width of 80 turns that into 80 by 40.
        var newWidth = Round(fixHeight / height * width);
        if (maxWidth >= 0 && newWidth > maxWidth)
            SetSize(sprite, (int)maxWidth, Round(maxWidth / width * height));
        else
            SetSize(sprite, newWidth, (int)fixHeight);
        return picture;
    }

    /// <summary>Shrinks the picture where it is too large.</summary>
    public static AtlasSprite? ResizeSpriteByMaxSize(UISprite sprite, float maxSize)
    {
        if (!TryGetSize(sprite, out var picture, out var width, out var height))
            return null;
        // Smaller pictures get their own size and are never enlarged. Otherwise the longer side
        // takes the maximum: 300 by 150 with 100 becomes 100 by 50.
        if (width <= maxSize && height <= maxSize)
            SetSize(sprite, width, height);
        else if (width > height)
            SetSize(sprite, (int)maxSize, Round(maxSize / width * height));
        else
            SetSize(sprite, Round(maxSize / height * width), (int)maxSize);
        return picture;
    }

    /// <summary>
    /// Only the part up to the first slash goes, so "a/b/c" becomes "b/c". A name without a slash
    /// stays whole, because IndexOf gives -1 and the cut then starts at 0.
    /// </summary>
    public static string ModelNameToSpriteName(string modelName) => NormalizeModelName(modelName);

    /// <summary>The name without its first folder.</summary>
    public static string NormalizeModelName(string modelName) =>
        string.IsNullOrEmpty(modelName) ? modelName : modelName[(modelName.IndexOf('/') + 1)..];

    public static void SetSpriteProfileRank(PublicProfile profile, UISprite sprite, UISprite spriteAdd, float scaleFactor) =>
        SetSpriteRank(profile.Fraction, profile.Rank, sprite, spriteAdd, scaleFactor);

    public static void SetSpriteRank(Fraction fraction, ProfileRank rank, UISprite sprite, UISprite spriteAdd, float scaleFactor)
    {
        // Any faction but the Confederation gets the second prefix, as with the avatar's
        // background below.
        var prefix = fraction.Id == Fraction.CONFEDERATION_ID ? "f1_" : "f2_";
        // Both names are set before the resizing, which measures the picture that the sprite has
        // at that moment.
        sprite.SpriteName = prefix + rank.Icon;
        spriteAdd.SpriteName = prefix + "insignias_0" + rank.Insignias;
        ResizeSprite(sprite, scaleFactor);
        ResizeSprite(spriteAdd, scaleFactor);
    }

    public static void SetSpriteProfileAvaBack(Fraction fraction, UISprite sprite) =>
        sprite.SpriteName = fraction.Id == Fraction.CONFEDERATION_ID ? "ava_back_f1_01" : "ava_back_f2_01";

    /// <summary>
    /// An id that isn't listed gives an empty name instead of an exception.
    /// </summary>
    public static string GetFractionIcon(Fraction fraction) => fraction.Id switch
    {
        Fraction.CONFEDERATION_ID => "blue_ic",
        Fraction.RESISTANCE_ID => "red_ic",
        Fraction.EVOLVERS_ID => "third_ic",
        _ => "",
    };

    public static int GetUnitTypeOrderForSorting(UnitType type) => GetOrder(type.Fraction, type.Order, type.Id);

    public static int GetBuildingTypeOrderForSorting(BuildingType type) => GetOrder(type.Fraction, type.Order, type.Id);

    /// <summary>
    /// Boosts go by their id alone, without faction or order.
    /// </summary>
    public static int GetBoostTypeOrderForSorting(BoostType type) => type.Id;

    public static string GetClanName(PublicClan? clan, string defaultName) => clan?.Name ?? defaultName;

    /// <summary>How far the view can be scrolled.</summary>
    public static float CalculateTopViewPosition(UIScrollView scrollView) =>
        MathF.Max(0, MathF.Round(scrollView.ContentBounds.Size.Y - CalculateBottomViewPosition(scrollView)));

    /// <summary>The height of what is seen.</summary>
    public static float CalculateBottomViewPosition(UIScrollView scrollView) =>
        scrollView.Panel!.Height - 2 * scrollView.Panel.ClipSoftness.Y;

    /// <summary>Fits the collider to the child's widgets.</summary>
    public static Bounds UpdateWidgetCollider(Transform root, Transform child, BoxCollider collider)
    {
        var bounds = UIWidget.RelativeBounds(root, child);
        // Only X and Y follow the widgets; the centre keeps its own Z, and the depth becomes 0.
        collider.Center = new Vector3(bounds.Center.X, bounds.Center.Y, collider.Center.Z);
        collider.Size = new Vector3(bounds.Size.X, bounds.Size.Y, 0);
        return bounds;
    }

    /// <summary>Lays the widget out anew once, in the next frame.</summary>
    public static IEnumerator InvalidateWidgetOnceCoroutine(UIArea widget, bool includeChildren)
    {
        // This step only waits, so that changes made later in the current frame are part of the
        // layout.
        yield return null;
        widget.Invalidate(includeChildren);
    }

    /// <summary>Lays the widget out anew in every frame until it is stopped.</summary>
    public static IEnumerator InvalidateWidgetCoroutine(UIArea widget, bool includeChildren)
    {
        // The loop has no end of its own. The yield hands control back after each layout; without
        // it the first step would never return.
        while (true)
        {
            widget.Invalidate(includeChildren);
            yield return null;
        }
    }

    private static string Format1Component(TimeSpan time, int days, int hours, int minutes)
    {
        // The unit is chosen by the unrounded time while the number may be rounded up, so 59
        // minutes 40 seconds can show as 60 minutes and doesn't turn into an hour. Seconds are
        // shown as they are.
        if (time.Days > 0)
            return Format(LocalizationStringIds.S93, days);
        if (time.Hours > 0)
            return Format(LocalizationStringIds.S94, hours);
        return time.Minutes > 0 ? Format(LocalizationStringIds.S95, minutes) : Format(LocalizationStringIds.S96, time.Seconds);
    }

    /// <summary>
    /// Texts with a single unit are passed a second value of 0 too.
    /// </summary>
    private static string Format(int id, int first, int second = 0) => Texts.Format(id, first, second);

    private static string FormatClock(int seconds, string shortFormat, string longFormat)
    {
        // Hours aren't split into days, so 90000 seconds read 25:00:00. For 3907 seconds this
        // gives 1, 5 and 7. The parameter is overwritten last, as hours and minutes need the full
        // duration.
        var hours = seconds / Utils.SecondsPerHour;
        var minutes = seconds % Utils.SecondsPerHour / Utils.SecondsPerMinute;
        seconds %= Utils.SecondsPerMinute;
        return hours > 0 ? string.Format(longFormat, hours, minutes, seconds) : string.Format(shortFormat, minutes, seconds);
    }

    /// <summary>
    /// Sorts by faction, then order, then id: faction 1, order 3 and a reduced id of 15 give
    /// 1003015. An sbyte adds at most 127000, so the order alone can't reach into the next
    /// faction's million.
    /// </summary>
    private static int GetOrder(Fraction fraction, sbyte order, int id) =>
        fraction.Id * IdsPerFaction + order * IdsPerOrder + EntityUtils.NormalizePrototypeId(id);

    private static bool TryGetSize(UISprite sprite, out AtlasSprite? picture, out int width, out int height)
    {
        // The sprite's picture is only asked for when it has an atlas. Callers divide by the
        // sizes, so they must leave on false, when both are 0.
        picture = sprite.Atlas == null ? null : sprite.Sprite;
        (width, height) = picture == null ? (0, 0) : (picture.Width, picture.Height);
        return picture != null;
    }

    private static void SetSize(UISprite sprite, int width, int height)
    {
        sprite.Width = width;
        sprite.Height = height;
    }

    /// <summary>
    /// Halves go to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    private static int Round(float value) => (int)MathF.Round(value);
}

/// <summary>
/// Picks between two atlases by the boost's number: 0 takes the first, any other value the second.
/// </summary>
public static class BoostUtils
{
    public static SpriteAtlas GetBoostAtlas(BoostType prototype, SpriteAtlas atlas0, SpriteAtlas atlas1) =>
        prototype.Atlas != 0 ? atlas1 : atlas0;
}
