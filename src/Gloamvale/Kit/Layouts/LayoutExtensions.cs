namespace Pelvane.Gloamvale.UI;

/// <summary>Arranges what a window shows beyond its frame's texts, lists and buttons.</summary>
internal static class LayoutExtensions
{
    extension(QuarnObject parent)
    {
        /// <summary>Adds a place for things side by side.</summary>
        public QuarnObject AddLine(string name, float spacing = 16, Alignment alignment = Alignment.MiddleLeft) =>
            parent.AddChild(name, new RectTransform(), new HorizontalLayoutGroup { Spacing = spacing, ChildAlignment = alignment, FillsAcross = false }).Object;

        /// <summary>Adds something that takes the room that is left in its line.</summary>
        public T AddWide<T>(string name, T component)
            where T : QuarnBehaviour
        {
            parent.AddChild(name, new RectTransform(), component).Object.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1) });
            return component;
        }

        public T AddSquare<T>(string name, float size, T component)
            where T : QuarnBehaviour
        {
            parent.AddChild(name, new RectTransform(), component).Object.AddComponent(new LayoutElement { Width = new LayoutSize(size), Height = new LayoutSize(size) });
            return component;
        }

        public Image AddIcon(string path, float size) =>
            parent.AddSquare("Icon", size, new Image { Sprite = AssetBundleAssetLoader.Load<Sprite>(path), PreservesAspect = true });
    }
}
