namespace com.stonecrow.vyr.content;

/// <summary>A mistake in the game's content: names the file, the place in it and what was expected there.</summary>
public sealed class ContentException(string file, string place, string expected)
    : Exception(place.Length == 0 ? $"{file}: {expected}" : $"{file}, {place}: {expected}");
