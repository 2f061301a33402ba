namespace Engine;

internal enum InputKind { PointerDown, PointerMove, PointerUp, Wheel, KeyDown, KeyUp, Type, Compose }

/// <summary>What came from the window, until its frame begins.</summary>
internal readonly record struct InputEvent(InputKind Kind, int Id = 0, Vector2 Position = default, string Text = "");
