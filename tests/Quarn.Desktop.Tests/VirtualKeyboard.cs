using System.Text;

namespace Quarn.Desktop.Tests;

/// <summary>Sends what a keyboard sends, under any layout.</summary>
internal static class VirtualKeyboard
{
    /// <param name="isDown">Whether the key goes down or up.</param>
    /// <param name="place">Where it lies, as the USB standard numbers the places.</param>
    /// <param name="symbol">What the layout makes of it.</param>
    /// <param name="isRepeated">Whether it goes down only because it is held.</param>
    public static void Send(bool isDown, int place, int symbol, bool isRepeated = false) => WindowLibrary.Send(
        isDown ? Sdl.Event.KeyDown : Sdl.Event.KeyUp,
        13,
        [Convert.ToByte(isRepeated), 0, 0, .. BitConverter.GetBytes(place), .. BitConverter.GetBytes(symbol)]);

    public static void Write(string text) => WindowLibrary.Send(Sdl.Event.TextInput, 12, Encoding.UTF8.GetBytes(text));
}
