using PvCommon.Storage;
using Quarn;
using static Pelvane.Gloamvale.GamePad;

namespace Gloamvale.Tests.Kit;

public sealed class KeyConfigTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("keys").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void PlayersChangeTheirKeysInAFile()
    {
        var storage = new LocalFolderStorage(_folder);
        var file = Path.Combine(_folder, PlayerActions.FileName);
        new PlayerActions().LoadInternal(storage);
        var text = File.ReadAllText(file);
        Assert.Contains("GamePad+MenuButton+A = South = X, Enter\n", text);

        File.WriteAllText(file, text.Replace("= X, Enter", "= Z, Nonsense") + "\nGamePad+MenuButton+B = Nowhere = X\nhello\n");
        var actions = new PlayerActions();
        actions.LoadInternal(storage);
        Assert.Equal([Key.Z], Find(actions, ButtonType.A).Keys);
        Assert.Equal([Key.C], Find(actions, ButtonType.B).Keys);
        Assert.Equal(GamepadButtons.Up | GamepadButtons.LeftStickUp, actions.TryGetPlayerAction(new DPadButton(DPadButtonType.Up), out var up) ? up.Pad : 0);
    }

    private static PlayerAction Find(PlayerActions actions, ButtonType type) =>
        actions.TryGetPlayerAction(new MenuButton(type), out var action) ? action : throw new KeyNotFoundException();
}
