using System.Text.RegularExpressions;
using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Drama.ViewModels;
using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Leads the copies of a window template.</summary>
public sealed partial class MessageComponent : QuarnBehaviour
{
    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex ColorTag { get; }

    public required Text Text { get; init; }

    /// <summary>Takes the colour that a scene gives the window.</summary>
    public required Graphic Background { get; init; }

    /// <summary>Shows that the text is complete and waits for the reader.</summary>
    public QuarnObject? WaitingIcon { get; init; }

    public void Show(Message message)
    {
        Text.Content = message.Rest.Length == 0 ? message.Text : $"{message.Text}<color=#00000000>{ColorTag.Replace(message.Rest, "")}";
        Text.FontSize = (int)message.FontSize;
        Text.Alignment = GetAlignment(message.HorizontalTextAlignment, message.VerticalTextAlignment);
        WaitingIcon?.ActiveSelf = !message.IsTyping;
    }

    private static Alignment GetAlignment(HorizontalAlignment horizontal, VerticalAlignment vertical) =>
        (Alignment)((int)vertical * 3 + (int)horizontal);
}
