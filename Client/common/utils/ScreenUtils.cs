/*
 * Reads the display's size anew on each call and keeps nothing in between.
 */
namespace com.stonecrow.common.utils;

/// <summary>The screen in pixels.</summary>
public static class ScreenUtils
{
    public static Point2i GetScreenCenter() => new(Display.Width / 2, Display.Height / 2);

    public static Recti GetScreenRect() => new(0, 0, Display.Width, Display.Height);
}
