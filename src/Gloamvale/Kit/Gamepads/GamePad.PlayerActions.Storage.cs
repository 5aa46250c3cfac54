using System.Text;
using PvCommon.Storage;

namespace Pelvane.Gloamvale;

public static partial class GamePad
{
    /// <content>Keeps the bindings in a file that players can edit: a line for each button, such as "GamePad+MenuButton+A = South = X, Enter".</content>
    public sealed partial class PlayerActions
    {
        public const string FileName = "KeyConfig.txt";

        private const string Separator = " = ";

        /// <summary>Takes over the player's own bindings, or writes the present ones when there are none. Lines that nobody understands change nothing.</summary>
        public void LoadInternal(IStorage storage)
        {
            if (!storage.Exists(FileName))
            {
                SaveInternal(storage);
                return;
            }

            try
            {
                using var reader = new StreamReader(storage.OpenRead(FileName), Encoding.UTF8);
                while (reader.ReadLine() is { } line)
                {
                    Read(line);
                }
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                Log.Warning($"The key configuration can't be read: {exception.Message}");
            }
        }

        public void SaveInternal(IStorage storage) => storage.Replace(FileName, Encoding.UTF8.GetBytes(string.Concat(
            _playerActions.Select(static item => $"{item.Key}{Separator}{item.Value.Pad}{Separator}{string.Join(", ", item.Value.Keys)}\n"))));

        private void Read(string line)
        {
            if (line.Split(Separator) is [var name, var pad, var keys]
                && _playerActions.Keys.FirstOrDefault(button => button.ToString() == name) is { } button
                && Enum.TryParse<GamepadButtons>(pad, out var buttons))
            {
                _playerActions[button] = new PlayerAction(
                    buttons, [.. keys.Split(',').Select(static key => Enum.TryParse<Key>(key, out var known) ? known : (Key?)null).OfType<Key>()]);
            }
        }
    }
}
