using Pelvane.Gloamvale.Game;

namespace Gloamvale.Tests.Game;

public class SaveTextTests
{
    [Fact]
    public void ATextComesBackWithTheZerosOfItsLastBlock()
    {
        var cipher = new AesCryptography(new());
        Assert.Equal("灯り" + new string('\0', 26), cipher.Decrypt(cipher.Encrypt("灯り")));
    }

    [Fact]
    public void TheStateAsBytesIsWhatTheFileHoldsAndAClearedFolderHasNoCopyLeft()
    {
        using var game = new TestGame();
        game.Model.ItemModel.AddGold(5);
        game.Model.ItemModel.AddGold(7);
        game.Model.GameStorage.Finish();

        var bytes = game.Model.GetSyncResult();
        Assert.Equal(File.ReadAllBytes(Path.Combine(game.SaveFolder, "SyncResult.dat1")), bytes);
        Assert.Equal(12, game.Model.SyncResultStorage.Deserialize(bytes)!.Gold);

        SyncResultStorage.Clear(game.Model.Storage);
        Assert.Empty(Directory.GetFiles(game.SaveFolder));
    }
}
