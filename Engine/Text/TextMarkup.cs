namespace Engine;

/// <summary>Colour and icon codes in texts. What players and servers wrote goes through <see cref="Escape"/>.</summary>
public static class TextMarkup
{
    public static string Strip(string text) => throw new NotImplementedException();

    public static string Escape(string text) => throw new NotImplementedException();
}
