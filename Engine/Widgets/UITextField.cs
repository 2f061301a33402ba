namespace Engine;

public enum TextValidation { None = 0, Integer = 1, Decimal = 2, LettersAndDigits = 3, Name = 4 }

public sealed class UITextField : SceneComponent
{
    public string Value { get; set; } = "";
    public string DefaultText { get; set; } = "";
    public int CharacterLimit { get; set; }
    public KeyboardKind KeyboardKind { get; set; }
    public TextValidation Validation { get; set; }
    [RunTime] public bool IsSelected { get; set; }
    public bool IsMultiline { get; set; }
    public bool IsPassword { get; set; }
    public UILabel? Label { get; set; }
    public Action? Changed { get; set; }
    public Action? Submitted { get; set; }

    /// <summary>The text after filter and limit, without showing anything.</summary>
    public string Validate(string text) => throw new NotImplementedException();
}
