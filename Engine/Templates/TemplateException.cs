namespace Engine;

/// <summary>A mistake in a template: the message begins with file and line and says what was expected.</summary>
public sealed class TemplateException(string file, int line, string message) : Exception($"{file}:{line}: {message}");
