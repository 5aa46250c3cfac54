using PvCommon.Resource;

namespace Pelvane.Gloamvale.ResourceModel;

/// <summary>The places of the content bundle where sounds and story scenes find their assets.</summary>
public sealed class AssetManager : IDisposable
{
    public const string DramaImagePath = "Drama";
    public const string SoundPath = "Sounds";

    public AssetManager()
    {
        Sounds = new ResourceProviderGroup { Children = { new AssetBundleResourceProvider { RootPath = SoundPath } } };
        Dramas = new ResourceManager { Children = { new AssetBundleResourceProvider { RootPath = DramaImagePath }, Sounds } };
    }

    public IResourceProvider Sounds { get; }

    /// <summary>Story scenes name pictures of their own and any sound of the game.</summary>
    public IResourceProvider Dramas { get; }

    /// <summary>Leaves the providers usable: the bundle that they read belongs to the world.</summary>
    public void Dispose()
    {
    }
}
