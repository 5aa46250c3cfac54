namespace Pelvane.Gloamvale.Pages;

/// <summary>Opens the privacy policy in the player's browser.</summary>
internal static class PrivacyPolicyButton
{
    /// <summary>Returns what gives the button its policy. Without one it is hidden.</summary>
    public static Action<OptionMenuPrivacyPolicy?> Add(DialogFrame frame)
    {
        Uri? address = null;
        var button = frame.AddButton("", GamePad.ButtonType.Y, () => Platform.TryOpen(address!));
        return policy => (button.Label, button.IsVisible) = (policy?.Title, Uri.TryCreate(policy?.Url, UriKind.Absolute, out address));
    }
}
