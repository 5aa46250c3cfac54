namespace InGame;

/// <summary>Makes scene objects and interface elements from templates.</summary>
public static partial class QuarnUtils
{
    /// <summary>Makes a scene object at a scale that fits the cells. A picture without a template simply shows itself.</summary>
    public static QuarnObject Create(string prefabPath, Transform? parent = null)
    {
        var copy = FindTemplate(prefabPath)?.Instantiate() ?? CreateSprite(AssetBundleAssetLoader.Load<Sprite>(prefabPath));
        copy.Transform.SetParent(parent);
        copy.Transform.LocalScale = Utils.GetMapChipScale();
        return copy;
    }

    /// <summary>Makes an interface element that keeps its template's place within the parent.</summary>
    public static QuarnObject CreateUIView(string prefabPath, Transform parent)
    {
        var copy = FindTemplate(prefabPath)?.Instantiate() ?? throw new KeyNotFoundException($"not found prefab: path:{prefabPath}");
        copy.Transform.SetParent(parent, worldPositionStays: false);
        return copy;
    }

    /// <summary>Tells about drags that begin on an object.</summary>
    public static void AddDragEventTriger(
        QuarnObject target, Action<PointerEvent>? beginDrag, Action<PointerEvent>? onDrag, Action<PointerEvent>? endDrag) =>
        target.AddComponent(new DragTrigger(beginDrag, onDrag, endDrag));

    private static Template? FindTemplate(string prefabPath) =>
        AssetBundleAssetLoader.FindAll(prefabPath, typeof(Template)) is [Template template, ..] ? template : null;

    private static QuarnObject CreateSprite(Sprite sprite)
    {
        var target = new QuarnObject(sprite.Name);
        target.AddComponent(new SpriteRenderer { Sprite = sprite });
        return target;
    }

    private sealed class DragTrigger(
        Action<PointerEvent>? beginDrag, Action<PointerEvent>? onDrag, Action<PointerEvent>? endDrag)
        : QuarnBehaviour, IBeginDragHandler, IDragHandler, IEndDragHandler
    {
        public void OnBeginDrag(PointerEvent e) => beginDrag?.Invoke(e);

        public void OnDrag(PointerEvent e) => onDrag?.Invoke(e);

        public void OnEndDrag(PointerEvent e) => endDrag?.Invoke(e);
    }
}
